/*
 * Checks the rune data, the geometry of `RuneTrack`, and the timing of `RuneCrawl`. Fixed numbers
 * replace `Math.random`, so that the start of the light is predictable.
 */
import { describe, expect, it } from 'vitest';
import { RuneCrawl, RuneTrack } from './rune-crawl';
import { RUNE_PATHS } from './rune-paths';

it('each of the nine runes is a closed line, and its length is correct', () => {
  expect(RUNE_PATHS.map(({ points }) => points.length)).toEqual([
    188, 126, 141, 147, 121, 134, 131, 121, 127,
  ]);
  for (const { length, points } of RUNE_PATHS) {
    const [[x0, y0], [x1, y1]] = [points[0]!, points.at(-1)!];
    // The ends may be up to one unit apart on each axis.
    expect(Math.max(Math.abs(x0 - x1), Math.abs(y0 - y1))).toBeLessThanOrEqual(1);
    const drawn = points
      .slice(1)
      .reduce((sum, [x, y], i) => sum + Math.hypot(x - points[i]![0], y - points[i]![1]), 0);
    expect(Math.abs(drawn / length - 1)).toBeLessThan(0.01);
  }
});

it('converts distances along a rune to points', () => {
  const points = [
    [0, 0],
    [100, 0],
    [100, 50],
  ] as const;
  // The drawn line is 150 long but the stated length is 300, so each distance counts double: 250
  // is halfway along the second segment.
  const track = new RuneTrack({ length: 300, points });
  expect([track.pointAt(-1), track.pointAt(100), track.pointAt(250), track.pointAt(999)]).toEqual([
    [0, 0],
    [50, 0],
    [100, 25],
    [100, 50],
  ]);
  expect(track.litPart(150)).toBe('M 75 0 L 100 0 L 100 25');
  expect(track.litPart(300)).toBe('M 100 50');
});

describe('the light', () => {
  // Steps of 0.05 seconds are the longest that `advance` accepts without shortening them.
  const run = (crawl: RuneCrawl, seconds: number) =>
    Array.from({ length: Math.round(seconds / 0.05) }, () => crawl.advance(0.05)).at(-1)!;

  it('starts where its whole length fits on the rune, fades out at the end, and continues on the next rune', () => {
    const crawl = new RuneCrawl([500, 300], () => 0.999);
    expect(crawl.advance(0)).toEqual({ track: 1, distance: 0.999 * 200, opacity: 1 });
    // From 199.8, the light needs 34 steps of 3 units to reach 300.
    expect(run(crawl, 1.7)).toEqual({ track: 1, distance: 300, opacity: 1 });
    expect(run(crawl, 0.25).opacity).toBeCloseTo(0.5);
    // Six steps, not five: adding 0.05 ten times gives slightly less than 0.5, so the fade ends
    // one step later.
    expect(run(crawl, 0.3)).toMatchObject({ track: 0, distance: 0 });
    expect(run(crawl, 0.6).opacity).toBe(1);
  });

  it('does not jump after a late frame', () => {
    const crawl = new RuneCrawl([500], () => 0);
    expect(crawl.advance(60).distance).toBe(3);
  });
});
