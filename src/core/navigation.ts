import { eventBus, type NavigateOptions } from './event-bus';
import { ROUTES } from './routes';

/** Asks the router to open an address; other options than those of navigation become its query. */
export const navigateTo = (target: string, options?: NavigateOptions) =>
  eventBus.emit('navigateTo', target, options);

export const navigateBack = () => eventBus.emit('navigateBack');

/** Has the code of a page fetched that should be there at once when it opens. */
export const expectPage = (path: string) => void eventBus.emit('pageExpected', path);

/**
 * Waits for the code of a page before a step that only this page shows. Where a new release has replaced it the document
 * loads anew, while nothing is lost by that.
 */
export const securePage = (path: string) => eventBus.emit('pageNeeded', path);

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

/** Without empty parameters. */
export const normalizeQuery = (url: string) => joinUrl(...splitUrl(url));

/** The query in a fixed order and without empty parameters, so that equal addresses are equal texts. */
export function normalizeUrl(url: string) {
  const [path, query] = splitUrl(url);
  return joinUrl(path, sortedQuery(query));
}

export const isSameUrl = (pathname: string, search: string, target: string) =>
  normalizeUrl(pathname + search) === normalizeUrl(target);

/** Addresses that quests and links still name, and the tab on which their content stands today. */
const MOVED: Record<string, [path: string, tab?: string]> = {
  [ROUTES.TABS_CHAT]: [ROUTES.TAB_SOCIAL, 'chat'],
  [ROUTES.TABS_MAIL]: [ROUTES.TAB_SOCIAL, 'mail'],
  [ROUTES.TABS_CONTACTS]: [ROUTES.TAB_SOCIAL, 'friends'],
  [ROUTES.TABS_CONTACT_RECOMMEND]: [ROUTES.TAB_SOCIAL, 'friends'],
  [ROUTES.TABS_WIKI]: [ROUTES.TAB_HOME],
  [ROUTES.TABS_WORLD_MAP]: [ROUTES.TAB_HOME],
};

export const isMovedPath = (path: string) => Object.hasOwn(MOVED, path);

/** The address that a target with its options means. */
export function targetUrl(target: string, options: NavigateOptions = {}) {
  const { action: _action, direction: _direction, unmount: _unmount, ...extra } = options;
  const [path, query] = splitUrl(target);
  const [current, tab] = (isMovedPath(path) && MOVED[path]) || [path];
  return joinUrl(current, { tab, ...query, ...extra });
}

const DUPLICATE_NAV_WINDOW_MS = 100;
let last = { key: '', at: 0 };

/**
 * A second tap on the same control, before the first one has shown its effect.
 * Two addresses that lead on to the same third one are not that: each has to be left.
 */
export function isDuplicateNavigation(from: string, url: string, direction: string, action: string) {
  const key = `${action}:${direction}:${from}:${url}`;
  const now = Date.now();
  if (key === last.key && now - last.at < DUPLICATE_NAV_WINDOW_MS) return true;
  last = { key, at: now };
  return false;
}
