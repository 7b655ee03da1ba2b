import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { usePageVisible } from '@/page/page-view';
import { RedirectTo } from './redirect-to';
import type { RouteDefinition } from './route-definition';

/** Redirects users who can't open the current page. Pages in the background aren't checked. */
export const RouteGuard = observer(function RouteGuard({ cond, element, redirects }: RouteDefinition) {
  const allowed = !usePageVisible() || !cond || cond();
  const [shown, setShown] = useState(allowed);
  if (allowed && !shown) setShown(true);

  const target = redirects.find((redirect) => redirect.cond())?.path ?? ROUTES.PAGE_ERROR_403;
  return (
    <>
      {/* The page stays visible until the redirect has finished, for example after a sign-out. */}
      {shown && element}
      {!allowed && <RedirectTo route={target} query={ROOT_NAV_OPTIONS} />}
    </>
  );
});
