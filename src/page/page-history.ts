/** The animation from the previous page to the current one. */
export type PageMove = 'forward' | 'back' | 'fade' | 'none';

interface HistoryEntry {
  /** The index in the browser history. */
  position: number;
  url: string;
}

export interface PageHistory {
  /** The pages to which the player can go back, and at the end the current page. */
  entries: readonly HistoryEntry[];
  move: PageMove;
}

/** The options of `navigateTo` that the browser history stores. */
export interface NavigationState {
  direction?: 'forward' | 'root' | 'none' | 'back';
  unmount?: boolean;
}

/** The index of the current entry in the browser history. React Router stores it as `idx`. */
export const historyPosition = () => (history.state as { idx?: number } | null)?.idx ?? 0;

const pathOf = (url: string) => url.split('?')[0]!;

const MOVES = { forward: 'forward', back: 'back', root: 'fade', none: 'none' } as const;

/** Returns the page history after `entry` has become the current page. */
export function nextHistory(
  last: PageHistory | null,
  entry: HistoryEntry,
  { direction, unmount }: NavigationState = {},
): PageHistory {
  const current = last?.entries.at(-1);
  if (!last || !current) return { entries: [entry], move: 'none' };
  const samePage = pathOf(current.url) === pathOf(entry.url);
  const isBack = entry.position < current.position;
  const move = isBack ? 'back' : MOVES[direction ?? 'forward'];
  const clearsHistory = !isBack && (direction === 'root' || unmount);
  const earlier = clearsHistory ? [] : last.entries.filter(({ position }) => position < entry.position);
  return { entries: [...earlier, entry], move: samePage ? 'none' : move };
}

export const canGoBack = ({ entries }: PageHistory) => entries.length > 1;

/** Returns the paths of the visited pages, newest first and without duplicates. */
export const recentPaths = ({ entries }: PageHistory) => [
  ...new Set(entries.map(({ url }) => pathOf(url)).reverse()),
];
