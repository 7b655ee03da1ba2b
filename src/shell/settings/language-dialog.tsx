/*
 * Shows a dialog with one button for each entry of LANGUAGES and marks the language in use. A
 * click saves the locale in the local config, asks the translation hook to update, and closes the
 * dialog. `openLanguageDialog` is the way in: it hands the component the `dismiss` function it
 * gets from `openDialog`.
 */
import { Check } from 'lucide-react';
import { useConfig } from '@/core/local-config';
import { LANGUAGES, resolveLanguage, useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';

function LanguageDialog({ dismiss }: { dismiss: Dismiss }) {
  const { t, update } = useTranslation();
  const { config, setConfig } = useConfig();
  // The saved locale can be empty until a start has stored one, so the mark follows the resolved
  // language and not the raw setting.
  const current = resolveLanguage(config.locale).locale;
  // Nothing here waits for the texts: the dialog closes at once, even if the chosen language is
  // still loading or fails to load.
  const choose = (locale: string) => {
    setConfig({ locale });
    // If this language was already selected but could not be loaded, try again.
    update();
    dismiss();
  };
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.settings.system.language}</DialogTitle>
        </DialogHeader>
        <ul className="-mx-2 pt-1">
          {LANGUAGES.map(({ locale, name }) => (
            <li key={locale} className="not-first:fading-border-top">
              <button
                type="button"
                lang={locale}
                aria-current={locale === current}
                data-testid={`language-option-${locale}`}
                className={mergeClassNames(
                  'flex h-11 w-full items-center justify-between gap-3 rounded-md px-3 text-start transition-colors hover:bg-white/5',
                  locale === current && 'bg-gold/15 font-semibold text-parchment',
                )}
                onClick={() => choose(locale)}
              >
                {name}
                {locale === current ? (
                  <Check aria-hidden className="size-5 text-gold" />
                ) : (
                  <span className="truncate text-sm text-muted-foreground">{t.ui.locale[locale]}</span>
                )}
              </button>
            </li>
          ))}
        </ul>
      </DialogContent>
    </Dialog>
  );
}

export const openLanguageDialog = () => openDialog(({ dismiss }) => <LanguageDialog dismiss={dismiss} />);
