import { useTranslation } from '@/i18n-shared';
import { EmptyPage } from '@/page/empty-page';
import { ROUTES } from '@/core/routes';

/** Stands in for the page of a feature that this client does not have yet. */
export function UnbuiltPage() {
  const { t } = useTranslation();
  return <EmptyPage defaultHref={ROUTES.TAB_HOME} message={t.ui.sys.roadClosed} />;
}
