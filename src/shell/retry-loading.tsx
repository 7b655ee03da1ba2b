import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';

/** Without any language there is one word that most people know. */
export function RetryLoading() {
  const { update } = useTranslation();
  return (
    <div className="fixed inset-x-0 bottom-1/4 z-20 flex justify-center">
      <Button onClick={update}>Retry</Button>
    </div>
  );
}
