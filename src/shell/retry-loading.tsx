import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { reloadForMissingCode } from '@/platform/lazy-code';

/** Shown if no texts could be loaded, so the button is in English. */
export function RetryLoading() {
  const { update } = useTranslation();
  const retry = async () => {
    await reloadForMissingCode(true);
    update();
  };
  return (
    <div className="fixed inset-x-0 bottom-1/4 z-20 flex justify-center">
      <AsyncButton onClick={retry}>Retry</AsyncButton>
    </div>
  );
}
