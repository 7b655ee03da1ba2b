import { useLocation } from 'react-router-dom';
import { EmptyPage } from '../page/empty-page';
import { ROUTES } from '../routes';

/** Stands in until the feature of an address has entered its page. */
export function UnbuiltPage() {
  const { pathname } = useLocation();
  return <EmptyPage defaultHref={ROUTES.TAB_HOME} message={`Not built yet: ${pathname}`} />;
}
