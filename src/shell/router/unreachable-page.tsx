import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { ErrorCode } from '@/proto-enums';

/** The code of a page did not arrive; the rest of the game goes on. */
export function UnreachablePage({ onRetry }: { onRetry(): void }) {
  const { t } = useTranslation();
  return (
    <div className="flex h-full flex-col items-center justify-center gap-6 p-8 text-center" role="alert">
      <p className="text-outline">{t.enum.error[ErrorCode.ERROR_NETWORK]}</p>
      <Button onClick={onRetry}>{t.ui.release.forceRetry}</Button>
    </div>
  );
}
