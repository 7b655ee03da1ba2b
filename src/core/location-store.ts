import { runInAction } from 'mobx';
import { EnvConfig } from './env-config';
import { ROOT_NAV_OPTIONS } from './event-bus';
import { isMovedPath, navigateTo } from './navigation';
import { makeFieldsObservable } from './observable-fields';
import { ROUTE_PATHS, ROUTES } from './routes';

interface RouterLocation {
  pathname: string;
  search: string;
  hash: string;
  key: string;
}

/** The current location, for code outside React components. */
export class LocationStore implements RouterLocation {
  pathname = '';
  search = '';
  hash = '';
  key = '';
  readonly paths = ROUTE_PATHS;

  constructor({ pathname, search, hash }: Pick<Location, 'pathname' | 'search' | 'hash'>) {
    Object.assign(this, { pathname, search, hash });
    makeFieldsObservable(this, 'pathname', 'search', 'hash', 'key');
  }

  /**
   * Stores the new location. If its path is outdated, opens the page that replaced it. If it is unknown, opens the home
   * page.
   */
  update({ pathname, search, hash, key }: RouterLocation) {
    runInAction(() => Object.assign(this, { pathname, search, hash, key }));
    if ((import.meta.env.DEV || EnvConfig.isLocal()) && pathname.startsWith('/dev')) return;
    const isShell = pathname === ROUTES.ROOT_GAME || pathname === ROUTES.ROOT_GAME_TABS;
    const isMoved = isMovedPath(pathname);
    if (this.paths.has(pathname) && !isShell && !isMoved) return;
    // `navigateTo` accepts old paths and replaces them.
    const target = isMoved ? pathname + search : ROUTES.TAB_HOME;
    setTimeout(() => {
      // On a slow device, the user may already have opened another page.
      if (!globalThis.location || location.pathname === pathname) void navigateTo(target, ROOT_NAV_OPTIONS);
    });
  }

  get(key: string) {
    return new URLSearchParams(this.search).get(key) ?? '';
  }

  hasQuery(key: string, value: string) {
    return this.get(key) === value;
  }

  startsWith(prefix: string) {
    return this.pathname.startsWith(prefix);
  }

  isPath(path: string) {
    return this.pathname === path;
  }
}

export const locationStore = new LocationStore(
  typeof location === 'undefined' ? { pathname: '', search: '', hash: '' } : location,
);
