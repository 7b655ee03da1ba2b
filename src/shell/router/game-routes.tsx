/*
 * Builds the route definitions of the pages below `ROOT_GAME_TABS` and renders them through
 * `GamePage`, which handles loading and retrying.
 */
import { ROUTES } from '@/core/routes';
import { PAGES, type PageRoute } from '../pages';
import { GamePage } from './game-page';
import { isPlayer, pageRoute, findPageCode, toLogin, toPlayerCreate } from './route-definition';

export const GAME_ROUTES = (Object.keys(PAGES) as PageRoute[])
  .filter((route) => ROUTES[route].startsWith(`${ROUTES.ROOT_GAME_TABS}/`))
  .map((route) => {
    const definition = pageRoute(route, isPlayer, toLogin, toPlayerCreate);
    const { path } = definition;
    // `element` comes after the spread, so it wins over one from `pageRoute`.
    return { ...definition, element: <GamePage path={path} source={findPageCode(path)!} /> };
  });
