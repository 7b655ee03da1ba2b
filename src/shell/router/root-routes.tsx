/*
 * Lists the routes at the top level of the app, each with the condition for opening it and the
 * redirects to use otherwise. Most come from `pageRoute`; the root path, the game and the
 * development page are written out because they need their own element.
 */
import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { LazyComponent } from './lazy-component';
import { LazyPage } from './lazy-page';
import { RedirectTo } from './redirect-to';
import {
  type RouteDefinition,
  registerPageCode,
  isPlayer,
  pageRoute,
  signedIn,
  signedOut,
  toGame,
  toLogin,
  toPlayerCreate,
} from './route-definition';

/** The frame of all game pages. It loads separately, because signing in doesn't need it. */
const gameShell = registerPageCode(
  ROUTES.ROOT_GAME,
  new LazyComponent(async () => (await import('../game/game-split-pane')).GameSplitPane),
);

/**
 * Vite replaces `import.meta.env.DEV` with a constant, so a production build gets the empty list.
 */
const devRoutes: readonly RouteDefinition[] = import.meta.env.DEV
  ? [
      {
        path: '/dev/battle',
        exact: true,
        cond: isPlayer,
        element: (
          <LazyPage
            source={
              new LazyComponent(async () => (await import('@/battle/dev/dev-battle-page')).DevBattlePage)
            }
          />
        ),
        redirects: [toLogin, toPlayerCreate],
      },
    ]
  : [];

/**
 * The order of redirects matters, because the first one whose condition holds is used. On the
 * login page, `toGame` comes first: a signed-in player also meets the condition of
 * `toPlayerCreate`, and only someone without a player should fall through to it.
 */
export const ROOT_ROUTES: readonly RouteDefinition[] = [
  {
    path: ROUTES.ROOT,
    exact: true,
    element: <RedirectTo route={ROUTES.TAB_HOME} query={ROOT_NAV_OPTIONS} />,
    redirects: [],
  },
  {
    path: ROUTES.ROOT_GAME,
    exact: false,
    cond: isPlayer,
    element: <LazyPage source={gameShell} />,
    redirects: [toLogin, toPlayerCreate],
  },
  pageRoute('PAGE_LOGIN', signedOut, toGame, toPlayerCreate),
  pageRoute('PAGE_AUTH_CALLBACK'),
  pageRoute('PAGE_PLAYER_CREATE', () => signedIn() && !isPlayer(), toLogin, toGame),
  pageRoute('PAGE_ERROR_403', signedIn, toLogin),
  pageRoute('PAGE_ERROR_404'),
  pageRoute('PAGE_APP_UPDATE'),
  pageRoute('PAGE_CHANGELOG'),
  ...devRoutes,
];
