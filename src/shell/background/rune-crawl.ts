/*
 * Calculates the position and shape of the moving light without touching the DOM. `RuneCrawl`
 * holds the changing state: each `advance` returns a track number, a distance and an opacity. The
 * caller passes that distance to `litPart` of the `RuneTrack` with the same number. The lengths
 * given to `RuneCrawl` must therefore have the same order and unit as the tracks. The phases
 * repeat: crawl, fade out, then fade in on the next rune.
 */
import type { RunePath } from './rune-paths';

type Point = readonly [x: number, y: number];

const STROKE_LENGTH = 100;
/** In SVG units per second. */
const CRAWL_SPEED = 60;
const FADE_SECONDS = 0.5;
/** Limits the movement of the light after a late frame. */
const MAX_STEP_SECONDS = 0.05;

/** The line of a rune. `distances` contains the distance along the line from its start to each point. */
export class RuneTrack {
  readonly length: number;
  readonly outline: string;
  private readonly points: readonly Point[];
  private readonly distances: readonly number[];

  constructor({ length, points }: RunePath) {
    // `slice(1)` shifts the index by one, so `points[i]` is the point before `[x, y]`.
    const steps = points.slice(1).map(([x, y], i) => Math.hypot(x - points[i]![0], y - points[i]![1]));
    const sum = steps.reduce((total, step) => total + step, 0);
    // Stretches the measured distances so that the last one matches the given `length`. If all
    // points coincide, the sum is 0 and the factor stays 1 to avoid a division by zero.
    const scale = sum ? length / sum : 1;
    let distance = 0;
    this.distances = [0, ...steps.map((step) => (distance += step * scale))];
    this.length = length;
    this.points = points;
    this.outline = pathText(points);
  }

  pointAt(distance: number): Point {
    const { points, distances } = this;
    if (distance <= 0) return points[0]!;
    // The first distance is 0 and `distance` is positive here, so `next` is at least 1 and has a
    // predecessor.
    const next = distances.findIndex((reached) => reached >= distance);
    // Covers distances beyond the end, including a tiny excess due to rounding.
    if (next < 0) return points.at(-1)!;
    const [x0, y0] = points[next - 1]!;
    const [x1, y1] = points[next]!;
    const step = distances[next]! - distances[next - 1]!;
    const share = step ? (distance - distances[next - 1]!) / step : 0;
    return [x0 + share * (x1 - x0), y0 + share * (y1 - y0)];
  }

  /**
   * Returns the part of the line under the moving light, as an SVG path. This part is shorter at both ends of the line.
   */
  litPart(start: number): string {
    const from = Math.min(Math.max(start, 0), this.length);
    // Uses the unclamped `start`: at -40 the lit part goes from 0 to 60.
    const to = Math.min(start + STROKE_LENGTH, this.length);
    const first = this.pointAt(from);
    if (to <= from) return pathText([first]);
    // Corners strictly inside the lit part are kept, so that the light follows the bends and no
    // end point appears twice.
    const between = this.points.filter((_, i) => this.distances[i]! > from && this.distances[i]! < to);
    return pathText([first, ...between, this.pointAt(to)]);
  }
}

const pathText = (points: readonly Point[]) => `M ${points.map((point) => point.join(' ')).join(' L ')}`;

interface CrawlFrame {
  track: number;
  distance: number;
  opacity: number;
}

/** Moves a light along one rune after another. */
export class RuneCrawl {
  private phase: 'crawl' | 'fadeOut' | 'fadeIn' = 'crawl';
  private clock = 0;
  private track: number;
  private distance: number;

  /**
   * `lengths` must not be empty, and `random` must return less than 1. On a rune shorter than the
   * light, the start is 0.
   */
  constructor(
    private readonly lengths: readonly number[],
    random: () => number = Math.random,
  ) {
    this.track = Math.floor(random() * lengths.length);
    this.distance = random() * Math.max(lengths[this.track]! - STROKE_LENGTH, 0);
  }

  advance(seconds: number): CrawlFrame {
    // At 60 units per second, one call moves the light by at most 3 units. With frames longer than
    // 0.05 seconds, it slows down instead of jumping.
    const step = Math.min(seconds, MAX_STEP_SECONDS);
    const { track, distance } = this;
    if (this.phase === 'crawl') {
      this.distance = Math.min(distance + CRAWL_SPEED * step, this.lengths[track]!);
      // The comparison is exact because `Math.min` returns the length itself at the end. This
      // frame still has full opacity.
      if (this.distance === this.lengths[track]) this.enter('fadeOut');
      return { track, distance: this.distance, opacity: 1 };
    }
    this.clock += step;
    const share = Math.min(this.clock / FADE_SECONDS, 1);
    if (this.phase === 'fadeIn') {
      if (share === 1) this.enter('crawl');
      return { track, distance, opacity: share };
    }
    if (share === 1) {
      // Switches runes at the moment when the opacity is 0, so the jump is invisible. After the
      // last rune comes the first.
      this.track = (track + 1) % this.lengths.length;
      this.distance = 0;
      this.enter('fadeIn');
    }
    return { track: this.track, distance: this.distance, opacity: 1 - share };
  }

  private enter(phase: RuneCrawl['phase']) {
    this.phase = phase;
    this.clock = 0;
  }
}
