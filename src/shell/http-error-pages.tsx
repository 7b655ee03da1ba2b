/*
 * Shows a full page for the HTTP status 403 or 404: the number, a translated reason and
 * description, and the shared actions for logging out or returning to the main city. Both exported
 * pages differ only in the status they pass on.
 */
import { useTranslation } from '@/i18n-shared';
import { ErrorPageActions } from './error-page';

function HttpErrorPage({ status }: { status: 403 | 404 }) {
  const { error, word } = useTranslation().t.ui;
  // The status is part of the key, `page403` or `page404`, so a further status also needs its own
  // texts.
  const { description, reason } = error[`page${status}`];
  return (
    <main className="flex h-full flex-col items-center justify-center gap-4 p-8 text-center">
      <h1 className="wordmark text-7xl!">{status}</h1>
      <p className="font-display text-2xl text-parchment text-outline">{reason}</p>
      <p className="mb-4 max-w-prose text-muted-foreground text-outline">{description}</p>
      <ErrorPageActions logOutLabel={word.logout} returnToMainCityLabel={error.returnToMainCity} />
    </main>
  );
}

export const Error403Page = () => <HttpErrorPage status={403} />;
export const Error404Page = () => <HttpErrorPage status={404} />;
