/*
 * Shows a network error in place of a page and asks the owner to load the code again, either by
 * itself when a connection returns or when the player taps the button. The flag given to `onRetry`
 * tells the two apart.
 */
import { useEffect } from 'react';
import { useLocation } from 'react-router-dom';
import { onConnected } from '@/core/event-bus';
import { ROUTES, isGamePath } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { BackButton } from '@/page/back-button';
import { ErrorCode } from '@/proto-enums';

interface UnreachablePageProps {
  onRetry(isManual: boolean): void;
}

/** Shown if the code of a page can't be loaded. */
export function UnreachablePage({ onRetry }: UnreachablePageProps) {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  // Subscribes again whenever `onRetry` changes, so the owner should pass a stable function.
  useEffect(() => {
    // Kept in a constant because `removeEventListener` needs the same function that was added.
    const retry = () => onRetry(false);
    window.addEventListener('online', retry);
    // Browsers don't fire `online` if the signal was only weak, so also retry when the game reconnects.
    const stop = onConnected(retry);
    return () => {
      window.removeEventListener('online', retry);
      stop();
    };
  }, [onRetry]);
  // The home tab gets no back button, since the button would lead to the page already open.
  return (
    <div className="flex h-full flex-col items-center p-8 pb-[calc(1rem+var(--safe-bottom))]" role="alert">
      <div className="flex flex-1 flex-col items-center justify-center gap-6 text-center">
        <p className="text-outline">{t.enum.error[ErrorCode.ERROR_NETWORK]}</p>
        <Button onClick={() => onRetry(true)}>{t.ui.release.forceRetry}</Button>
      </div>
      {isGamePath(pathname) && pathname !== ROUTES.TAB_HOME && (
        <BackButton defaultHref={ROUTES.TAB_HOME} placement="footer" />
      )}
    </div>
  );
}
