import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { usePageVisible } from '@/page/page-view';
import { RedirectTo } from './redirect-to';
import type { RouteDefinition } from './route-definition';

/**
 * Shows a page to the users it is meant for and sends others on. Pages behind the current one stay as they
 * are.
 */
export const RouteGuard = observer(function RouteGuard({ cond, element, redirects }: RouteDefinition) {
  const allowed = !usePageVisible() || !cond || cond();
  const [shown, setShown] = useState(allowed);
  if (allowed && !shown) setShown(true);

  const target = redirects.find((redirect) => redirect.cond())?.path ?? ROUTES.PAGE_ERROR_403;
  return (
    <>
      {/* A page that loses its user stays in view until the next one has come. */}
      {shown && element}
      {!allowed && <RedirectTo route={target} query={ROOT_NAV_OPTIONS} />}
    </>
  );
});
