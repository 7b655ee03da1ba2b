/*
 * Replays lists of navigations through `nextHistory` and checks the recent paths, the animation
 * and whether the player can go back.
 */
import { expect, it } from 'vitest';
import { type NavigationState, type PageHistory, canGoBack, nextHistory, recentPaths } from './page-history';

type Step = [position: number, url: string, direction?: NavigationState['direction']];

/**
 * Feeds the result of each step into the next one. Starting with null makes the first step the
 * opening of the app's first page.
 */
const walk = (...steps: Step[]) =>
  steps.reduce<PageHistory | null>(
    (last, [position, url, direction]) => nextHistory(last, { position, url }, { direction }),
    null,
  )!;

// The paths are newest first and without queries. In the case past the root, `root` leaves only
// `/b` at position 3. Position 2 is lower, so the move is `back`, and no entry below 2 remains
// beside `/old`.
it.each<[what: string, steps: Step[], paths: string[], move: string]>([
  ['the first page', [[4, '/a']], ['/a'], 'none'],
  [
    'a push',
    [
      [0, '/a'],
      [1, '/b?x=1'],
    ],
    ['/b', '/a'],
    'forward',
  ],
  [
    'going back',
    [
      [0, '/a'],
      [1, '/b'],
      [2, '/c'],
      [1, '/b'],
    ],
    ['/b', '/a'],
    'back',
  ],
  [
    'going back two steps at once',
    [
      [0, '/a'],
      [1, '/b'],
      [2, '/c'],
      [0, '/a'],
    ],
    ['/a'],
    'back',
  ],
  [
    'going forward again',
    [
      [0, '/a'],
      [1, '/b'],
      [0, '/a'],
      [1, '/b'],
    ],
    ['/b', '/a'],
    'forward',
  ],
  [
    'a replacement',
    [
      [0, '/a'],
      [1, '/b'],
      [1, '/c', 'back'],
    ],
    ['/c', '/a'],
    'back',
  ],
  [
    'opening another tab of the page',
    [
      [0, '/a'],
      [0, '/a?tab=2'],
    ],
    ['/a'],
    'none',
  ],
  [
    'opening a page as the new root',
    [
      [0, '/a'],
      [1, '/b'],
      [1, '/c', 'root'],
      [2, '/d'],
    ],
    ['/d', '/c'],
    'forward',
  ],
  [
    'going back past the root',
    [
      [3, '/a'],
      [3, '/b', 'root'],
      [2, '/old'],
    ],
    ['/old'],
    'back',
  ],
  [
    'opening an earlier page again',
    [
      [0, '/a'],
      [1, '/b'],
      [2, '/a'],
    ],
    ['/a', '/b'],
    'forward',
  ],
])('returns the recent pages and the animation after %s', (_what, steps, paths, move) => {
  const history = walk(...steps);
  expect([recentPaths(history), history.move]).toEqual([paths, move]);
  // Counts entries, not paths, because `recentPaths` drops duplicates: `/a`, `/b`, `/a` gives
  // three entries but two paths.
  expect(canGoBack(history)).toBe(history.entries.length > 1);
});
