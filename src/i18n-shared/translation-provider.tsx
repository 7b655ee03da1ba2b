/*
 * Loads the texts of the configured language and publishes them to the components below. Children
 * keep the previous texts while a load is running, because the state changes only when it ends.
 * `useTranslation` reads the published value.
 */
import { type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { eventBus } from '@/core/event-bus';
import { useConfig } from '@/core/local-config';
import { logger } from '@/core/logger';
import { browserLanguage } from '@/platform/device';
import { ErrorCode } from '@/proto-enums';
import { resolveLanguage } from './languages';
import { currentTranslation, loadTranslation } from './translation';
import { type PublishedTranslation, TranslationContext } from './translation-context';

export function TranslationProvider({ children }: { children: ReactNode }) {
  const { locale } = useConfig().config;
  // At the first start, use the browser's language.
  const language = resolveLanguage(locale || browserLanguage());
  // Copying gives React a new object after each load, so that the memoized value changes and
  // consumers render again.
  const [state, setState] = useState(() => ({ ...currentTranslation, failed: false }));
  const [attempt, setAttempt] = useState(0);

  // Runs again when `language` is a different object, so `resolveLanguage` has to return the same
  // one for the same locale. After the first `update`, `attempt` stays above 0 and each load is
  // forced.
  useEffect(() => {
    // The cleanup clears this flag, so a load that ends after a language change or unmount can't
    // set the state.
    let current = true;
    loadTranslation(language, attempt > 0).then(
      () => current && setState({ ...currentTranslation, failed: false }),
      (error: unknown) => {
        logger.error(`Can't load the texts of ${language.locale}`, error);
        if (!current) return;
        setState({ ...currentTranslation, failed: true });
        // Show an error if the player is changing the language. At startup, a "Retry" button appears instead.
        if (currentTranslation.locale) void eventBus.emit('error', ErrorCode.ERROR_NETWORK);
      },
    );
    return () => {
      current = false;
    };
  }, [language, attempt]);

  const update = useCallback(() => setAttempt((last) => last + 1), []);
  const published = useMemo<PublishedTranslation>(
    () => ({ ...state, rtl: state.dir === 'rtl', update }),
    [state, update],
  );
  return <TranslationContext value={published}>{children}</TranslationContext>;
}

export function useTranslation(): PublishedTranslation {
  const published = useContext(TranslationContext);
  if (!published) throw new Error('useTranslation must be used within a TranslationProvider');
  return published;
}
