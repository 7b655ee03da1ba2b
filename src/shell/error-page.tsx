import { useEffect } from 'react';
import { useInRouterContext, useNavigate } from 'react-router-dom';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { Session } from '@/net/session';
import { removeBootSplash } from '@/page/loading-flame';
import { AppApi } from './update/app-api';

interface ErrorPageActionsProps {
  logOutLabel: string;
  onLogOut?(): void;
  onReturnToMainCity?(): void;
  returnToMainCityLabel: string;
}

/** Returns a function that opens the town. Outside the router, this function reloads the document. */
function useReturnToTown() {
  const inRouter = useInRouterContext();
  // eslint-disable-next-line react/rules-of-hooks -- a component never moves into or out of the router
  const navigate = inRouter ? useNavigate() : null;
  return () => (navigate ? navigate(ROUTES.ROOT, { replace: true }) : location.replace(ROUTES.ROOT));
}

export function ErrorPageActions({
  logOutLabel,
  onLogOut,
  onReturnToMainCity,
  returnToMainCityLabel,
}: ErrorPageActionsProps) {
  const returnToTown = useReturnToTown();
  const logOut = async () => {
    await resolve(Session).logout();
    returnToTown();
  };
  return (
    <div className="flex flex-wrap justify-center gap-4">
      <Button variant="outline" onClick={onLogOut ?? logOut}>
        {logOutLabel}
      </Button>
      <Button onClick={onReturnToMainCity ?? returnToTown}>{returnToMainCityLabel}</Button>
    </div>
  );
}

export function ErrorPage({ error }: { error: unknown }) {
  const { locale, t } = useTranslation();
  useEffect(() => {
    if (!locale) return;
    // After a failed start, the loading animation still covers this page.
    removeBootSplash();
    AppApi.error(error);
    // Report each error only once, even if the language changes.
    // eslint-disable-next-line react/exhaustive-deps
  }, [error, locale !== '']);
  if (!locale) return null;
  const { pageUnknown, returnToMainCity } = t.ui.error;
  return (
    <div className="flex h-full flex-col items-center justify-center gap-6 p-8 text-center" role="alert">
      <h1 className="font-display text-2xl text-parchment text-outline">{pageUnknown.reason}</h1>
      <p className="max-w-prose text-outline">{pageUnknown.description}</p>
      <ErrorPageActions logOutLabel={t.ui.word.logout} returnToMainCityLabel={returnToMainCity} />
    </div>
  );
}
