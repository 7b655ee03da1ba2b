/** How the current page came: new ones from the end side, earlier ones back from behind. */
export type PageMove = 'forward' | 'back' | 'fade' | 'none';

interface HistoryEntry {
  /** Place in the history of the browser. */
  position: number;
  url: string;
}

export interface PageHistory {
  /** Where one can go back to, the current page last. */
  entries: readonly HistoryEntry[];
  move: PageMove;
}

/** What the navigation that led here asked for; see the options of `navigateTo`. */
export interface NavigationState {
  direction?: 'forward' | 'root' | 'none' | 'back';
  unmount?: boolean;
}

const pathOf = (url: string) => url.split('?')[0]!;

const MOVES = { forward: 'forward', back: 'back', root: 'fade', none: 'none' } as const;

/** The history after the browser has come to an entry, by whatever way. */
export function nextHistory(
  last: PageHistory | null,
  entry: HistoryEntry,
  { direction, unmount }: NavigationState = {},
): PageHistory {
  const current = last?.entries.at(-1);
  if (!last || !current) return { entries: [entry], move: 'none' };
  const samePage = pathOf(current.url) === pathOf(entry.url);
  const returned = entry.position < current.position;
  const asked = returned ? 'back' : MOVES[direction ?? 'forward'];
  const forgets = !returned && (direction === 'root' || unmount);
  const earlier = forgets ? [] : last.entries.filter((one) => one.position < entry.position);
  return { entries: [...earlier, entry], move: samePage ? 'none' : asked };
}

export const canGoBack = ({ entries }: PageHistory) => entries.length > 1;

/** Newest first, each path once. */
export const recentPaths = ({ entries }: PageHistory) => [
  ...new Set(entries.map(({ url }) => pathOf(url)).reverse()),
];
