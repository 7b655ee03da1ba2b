/*
 * Builds route definitions for the pages below `ROOT_GAME_TABS`; the added slash keeps out paths
 * that merely begin with the same text.
 */
import { PAGES, type PageRoute } from '../pages';
import { ROUTES } from '@/core/routes';
import { isPlayer, pageRoute, toLogin, toPlayerCreate } from './route-definition';

export const GAME_ROUTES = (Object.keys(PAGES) as PageRoute[])
  .filter((route) => ROUTES[route].startsWith(`${ROUTES.ROOT_GAME_TABS}/`))
  .map((route) => pageRoute(route, isPlayer, toLogin, toPlayerCreate));
