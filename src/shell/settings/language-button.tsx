import { ChevronDown, Languages } from 'lucide-react';
import { resolveLanguage, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { ButtonProps } from '@/kit/button';
import { useConfig } from '@/core/local-config';

export function LanguageButton({
  variant = 'outline',
  className,
}: Pick<ButtonProps, 'variant' | 'className'>) {
  const { t } = useTranslation();
  const { locale } = useConfig().config;
  return (
    <AsyncButton
      variant={variant}
      title={t.ui.settings.system.language}
      className={className}
      onClick={async () => (await import('./language-dialog')).openLanguageDialog()}
    >
      <Languages aria-hidden className="size-4" />
      {resolveLanguage(locale).name}
      <ChevronDown aria-hidden className="size-4 opacity-60" />
    </AsyncButton>
  );
}
