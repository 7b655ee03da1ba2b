import { PAGE_KEYS, type PageRoute } from '../pages';
import { ROUTES } from '@/core/routes';
import { isPlayer, pageRoute, toLogin, toPlayerCreate } from './route-definition';

export const GAME_ROUTES = (Object.keys(PAGE_KEYS) as PageRoute[])
  .filter((route) => ROUTES[route].startsWith(`${ROUTES.ROOT_GAME_TABS}/`))
  .map((route) => pageRoute(route, isPlayer, toLogin, toPlayerCreate));
