import type { ReactNode } from 'react';
import { resolveLanguage, useTranslation } from '@/i18n-shared';

interface TranslatedOriginalProps {
  children: ReactNode;
  sourceLocale?: string | null;
}

/** The original of a translated text, with the name of its language. */
export function TranslatedOriginal({ children, sourceLocale }: TranslatedOriginalProps) {
  const { t } = useTranslation();
  const language = sourceLocale && t.ui.locale[resolveLanguage(sourceLocale).locale];
  return (
    <p className="player-words text-xs whitespace-pre-line text-muted-foreground">
      {language && `(${language}) `}
      <bdi>{children}</bdi>
    </p>
  );
}
