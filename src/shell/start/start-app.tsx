import { createRoot } from 'react-dom/client';
import { TranslationProvider } from '@/i18n-shared';
import { applyColorMode } from '../apply-config';
import { AppRoot } from '../app-root';
import { followOrientation } from '../background/orientation';
import { followBasePixel } from '../base-pixel';
import { ConfigProvider } from '../config-provider';
import { ErrorBoundary } from '../error-boundary';
import { ErrorPage } from '../error-page';
import { logger } from '../logger';
import { fetchFirstPage } from './first-page';

export function startApp(root: HTMLElement) {
  fetchFirstPage();
  applyColorMode('light');
  followOrientation();
  followBasePixel();
  window.addEventListener('error', ({ error }) => logger.warn('global window.onerror', error));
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
