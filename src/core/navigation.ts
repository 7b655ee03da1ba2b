import { eventBus, type NavigateOptions } from './event-bus';
import { ROUTES } from './routes';

export const navigateTo = (target: string, options?: NavigateOptions) =>
  eventBus.emit('navigateTo', target, options);

export const navigateBack = () => eventBus.emit('navigateBack');

export const preloadPage = (path: string) => void eventBus.emit('preloadPage', path);

/**
 * Waits until the code of a page has loaded. Call it before a request whose result only that page can show. Otherwise,
 * the result is lost if the code can't be loaded.
 */
export const waitForPage = (path: string) => eventBus.emit('waitForPage', path);

type Query = Record<string, unknown>;

const splitUrl = (url: string): [path: string, query: Query] => {
  const mark = url.indexOf('?');
  return mark < 0
    ? [url, {}]
    : [url.slice(0, mark), Object.fromEntries(new URLSearchParams(url.slice(mark + 1)))];
};

function joinUrl(path: string, query: Query) {
  const entries = Object.entries(query).filter(([, value]) => value != null && value !== '');
  const text = new URLSearchParams(entries.map(([key, value]) => [key, String(value)])).toString();
  return text ? `${path}?${text}` : path;
}

const sortedQuery = (query: Query): Query =>
  Object.fromEntries(Object.entries(query).sort(([a], [b]) => (a < b ? -1 : 1)));

export const sortedQueryString = (query: Query) => joinUrl('', sortedQuery(query)).slice(1);

export const removeEmptyParams = (url: string) => joinUrl(...splitUrl(url));

/** Sorts the query parameters and removes empty ones, so that equal addresses are equal strings. */
export function normalizeUrl(url: string) {
  const [path, query] = splitUrl(url);
  return joinUrl(path, sortedQuery(query));
}

export const isSameUrl = (pathname: string, search: string, target: string) =>
  normalizeUrl(pathname + search) === normalizeUrl(target);

/** Old paths that quests and links still use, with the page and tab that replaced them. */
const MOVED: Record<string, [path: string, tab?: string]> = {
  [ROUTES.TABS_CHAT]: [ROUTES.TAB_SOCIAL, 'chat'],
  [ROUTES.TABS_MAIL]: [ROUTES.TAB_SOCIAL, 'mail'],
  [ROUTES.TABS_CONTACTS]: [ROUTES.TAB_SOCIAL, 'friends'],
  [ROUTES.TABS_CONTACT_RECOMMEND]: [ROUTES.TAB_SOCIAL, 'friends'],
  [ROUTES.TABS_WIKI]: [ROUTES.TAB_HOME],
  [ROUTES.TABS_WORLD_MAP]: [ROUTES.TAB_HOME],
};

export const isMovedPath = (path: string) => Object.hasOwn(MOVED, path);

/** Builds the URL for a navigation: replaces an old path and adds the extra options as query parameters. */
export function targetUrl(target: string, options: NavigateOptions = {}) {
  const { action: _action, direction: _direction, unmount: _unmount, ...extra } = options;
  const [path, query] = splitUrl(target);
  const [current, tab] = (isMovedPath(path) && MOVED[path]) || [path];
  return joinUrl(current, { tab, ...query, ...extra });
}

const DUPLICATE_NAV_WINDOW_MS = 100;
let last = { key: '', at: 0 };

/** Detects double taps. Also compares `from`: if two pages redirect to the same target, that isn't a double tap. */
export function isDuplicateNavigation(from: string, url: string, direction: string, action: string) {
  const key = `${action}:${direction}:${from}:${url}`;
  const now = Date.now();
  if (key === last.key && now - last.at < DUPLICATE_NAV_WINDOW_MS) return true;
  last = { key, at: now };
  return false;
}
