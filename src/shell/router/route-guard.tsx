import { observer } from 'mobx-react-lite';
import { type ReactElement, useState } from 'react';
import { Route, useLocation } from 'react-router-dom';
import { ROOT_NAV_OPTIONS } from '../event-bus';
import { ROUTES } from '../routes';
import { RedirectTo } from './redirect-to';
import type { RouteDefinition } from './route-definition';

const covers = ({ path, exact }: RouteDefinition, pathname: string) =>
  exact ? pathname === path : pathname.startsWith(path);

/** Shows a page to whom it is meant for and sends others on. Pages behind the current one stay as they are. */
export const RouteGuard = observer(function RouteGuard({ definition }: { definition: RouteDefinition }) {
  const { pathname } = useLocation();
  const { cond, element, redirects } = definition;
  const allowed = !covers(definition, pathname) || !cond || cond();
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

export const buildRoutes = (definitions: readonly RouteDefinition[]): ReactElement[] =>
  definitions.map((definition) => (
    <Route
      key={definition.path}
      path={definition.exact ? definition.path : `${definition.path}/*`}
      element={<RouteGuard definition={definition} />}
    />
  ));
