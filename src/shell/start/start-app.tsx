/*
 * Sets up the page-wide behavior, waits for the first texts and then renders the React tree once.
 * The setup calls run before the first `await`, so they already apply while the loading animation
 * is visible.
 */
import { createRoot } from 'react-dom/client';
import { logger } from '@/core/logger';
import { TranslationProvider } from '@/i18n-shared';
import { ignoreAccidentalTaps } from '@/kit/accidental-taps';
import { showFocusRingForKeyboard } from '@/kit/focus-ring';
import { convertTypedDigitsToLatin } from '@/kit/latin-digits';
import { showNamesAsTooltips } from '@/kit/name-tooltips';
import { AppRoot } from '../app-root';
import { applyColorMode } from '../apply-config';
import { followOrientation } from '../background/orientation';
import { ConfigProvider } from '../config-provider';
import { ErrorBoundary } from '../error-boundary';
import { ErrorPage } from '../error-page';
import { adaptRootFontSize } from '../root-font-size';
import { prepareFirstPage } from './first-page';

export async function startApp(root: HTMLElement) {
  applyColorMode('light');
  followOrientation();
  adaptRootFontSize();
  ignoreAccidentalTaps();
  convertTypedDigitsToLatin();
  showFocusRingForKeyboard();
  showNamesAsTooltips();
  // `error` can be missing, for example for a script from another origin, so the message is logged
  // instead.
  window.addEventListener('error', ({ error, message }) =>
    logger.warn('global window.onerror', error ?? message),
  );
  // Until the texts have loaded, the loading animation in `index.html` stays visible.
  await prepareFirstPage();
  // The error boundary is inside both providers, so `ErrorPage` can still use the configuration
  // and the texts if `AppRoot` fails to render.
  createRoot(root).render(
    <ConfigProvider>
      <TranslationProvider>
        <ErrorBoundary fallback={ErrorPage}>
          <AppRoot />
        </ErrorBoundary>
      </TranslationProvider>
    </ConfigProvider>,
  );
}
