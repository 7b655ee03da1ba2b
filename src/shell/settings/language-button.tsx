/*
 * Shows the name of the current language on a button that opens the language dialog. The name
 * comes from `resolveLanguage`, which turns the stored locale into a language entry.
 */
import { ChevronDown, Languages } from 'lucide-react';
import { useConfig } from '@/core/local-config';
import { resolveLanguage, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { ButtonProps } from '@/kit/button';

interface LanguageButtonProps extends Pick<ButtonProps, 'variant' | 'className'> {
  /** Hides the language icon. Set this if there is a label next to the button. */
  hideIcon?: boolean;
}

export function LanguageButton({ variant = 'outline', className, hideIcon = false }: LanguageButtonProps) {
  const { t } = useTranslation();
  const { locale } = useConfig().config;
  // The dialog is imported on the first tap, so its code isn't needed to show the button. The
  // handler returns a promise, so `AsyncButton` can follow the loading.
  return (
    <AsyncButton
      variant={variant}
      title={t.ui.settings.system.language}
      className={className}
      onClick={async () => (await import('./language-dialog')).openLanguageDialog()}
    >
      {!hideIcon && <Languages aria-hidden className="size-4 shrink-0" />}
      <span className="min-w-0 leading-tight text-wrap">{resolveLanguage(locale).name}</span>
      <ChevronDown aria-hidden className="size-4 shrink-0 opacity-60" />
    </AsyncButton>
  );
}
