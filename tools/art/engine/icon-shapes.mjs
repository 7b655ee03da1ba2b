/*
 * Loads the icon package once and turns the path data of an icon into separately colorable parts.
 * The path is first split into outlines, each with points, a bounding box and an area. These are
 * then sorted by area and nested, so that holes stay with the shape around them and shapes inside
 * holes become parts of their own. Results are cached by name, and callers share the returned
 * arrays, so they must not change them.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const file = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json');
const { icons, aliases = {} } = JSON.parse(readFileSync(file, 'utf8'));
const cache = new Map();

/**
 * Splits an icon of the icon package into its parts, largest first, so that each part can have its own color. `d` is
 * the path of a part in a 512 × 512 box, `rim` the same path without holes.
 */
export function iconParts(name) {
  let parts = cache.get(name);
  if (parts) return parts;
  const icon = icons[aliases[name]?.parent ?? name];
  if (!icon) throw new Error(`game-icons.net has no icon "${name}"`);
  const outlines = [...icon.body.matchAll(/ d="([^"]+)"/g)].flatMap(([, data]) => outlinesOf(data));
  // The nesting below needs this order: an outline must come after the larger one that contains
  // it, or a hole would become a part of its own.
  outlines.sort((a, b) => b.area - a.area);
  parts = [];
  for (const outline of outlines) {
    // One point is enough to decide where an outline belongs, as long as outlines don't cross each
    // other.
    const [x, y] = outline.points[0];
    const owners = parts.filter((part) => part.outlines.some((other) => containsPoint(other.points, x, y)));
    // Parts are added by falling size, so the last owner is the smallest one around the point. For
    // a ring with a dot, the hole is inside one outline (odd) and joins the ring. The dot is
    // inside two (even) and starts a new part.
    const depth = owners.length
      ? owners.at(-1).outlines.filter((other) => containsPoint(other.points, x, y)).length
      : 0;
    if (depth % 2 === 1) owners.at(-1).outlines.push(outline);
    else parts.push({ outlines: [outline] });
  }
  parts = parts.map(({ outlines: all }) => ({
    d: all.map(({ d }) => d).join(''),
    rim: all[0].d,
    box: all[0].box,
    area: all[0].area,
  }));
  cache.set(name, parts);
  return parts;
}

/**
 * How many numbers each path command takes. Longer lists repeat the command.
 */
const ARGUMENTS = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/** Splits an SVG path into closed outlines that start with absolute coordinates. */
function outlinesOf(data) {
  const outlines = [];
  let x = 0;
  let y = 0;
  let startX = 0;
  let startY = 0;
  let current;
  const begin = () => {
    current = { d: `M${x} ${y}`, points: [[x, y]] };
    outlines.push(current);
  };
  for (const [, letter, rest] of data.matchAll(/([a-z])([^a-z]*)/gi)) {
    const kind = letter.toLowerCase();
    const relative = letter === kind;
    const numbers = readNumbers(rest, kind === 'a');
    const count = ARGUMENTS[kind];
    if (kind === 'z') {
      current.d += 'z';
      // Closing a path moves the current point back to its start, from which a relative command
      // continues. If no `m` follows, the next command begins a new outline there.
      x = startX;
      y = startY;
      current = undefined;
      continue;
    }
    for (let i = 0; i < numbers.length; i += count) {
      const part = numbers.slice(i, i + count);
      // Only the first pair of an `m` moves the pen; further pairs are lines. `m1 2 3 4` from the
      // origin starts at (1, 2) and draws to (4, 6).
      if (kind === 'm' && i === 0) {
        x = startX = relative ? x + part[0] : part[0];
        y = startY = relative ? y + part[1] : part[1];
        begin();
        continue;
      }
      if (!current) begin();
      const command = kind === 'm' ? (relative ? 'l' : 'L') : letter;
      current.d += `${command}${part.join(' ')}`;
      if (kind === 'c') {
        // Use the middle of the curve for measurements, because control points aren't on the outline.
        const [cx, cy, dx, dy, ex, ey] = relative ? part.map((value, j) => value + (j % 2 ? y : x)) : part;
        // This is the cubic Bézier formula at its middle, (p0 + 3 p1 + 3 p2 + p3) / 8.
        current.points.push([(x + 3 * (cx + dx) + ex) / 8, (y + 3 * (cy + dy) + ey) / 8]);
      }
      if (kind === 'h') x = relative ? x + part[0] : part[0];
      else if (kind === 'v') y = relative ? y + part[0] : part[0];
      else {
        x = relative ? x + part[count - 2] : part[count - 2];
        y = relative ? y + part[count - 1] : part[count - 1];
      }
      current.points.push([x, y]);
    }
  }
  return outlines.filter(({ points }) => points.length > 2).map(measure);
}

/** Reads the numbers of an SVG path. In arcs, a flag (0 or 1) can be followed by the next number without a space. */
function readNumbers(text, arc) {
  const numbers = [];
  const pattern = /[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?/gi;
  let at = 0;
  while (at < text.length) {
    // The flags are the fourth and fifth of the seven numbers of an arc. `5 5 0 0110 3` is read as
    // 5, 5, 0, 0, 1, 10, 3.
    const flag = arc && (numbers.length % 7 === 3 || numbers.length % 7 === 4);
    if (flag) {
      const match = /[01]/.exec(text.slice(at));
      if (!match) break;
      numbers.push(Number(match[0]));
      at += match.index + 1;
      continue;
    }
    pattern.lastIndex = at;
    const match = pattern.exec(text);
    if (!match) break;
    numbers.push(Number(match[0]));
    at = pattern.lastIndex;
  }
  return numbers;
}

/**
 * Uses the shoelace formula. Its sign depends on the drawing direction, hence the absolute value.
 * The box covers the sampled points, so a curve can reach slightly beyond it.
 */
function measure(outline) {
  const xs = outline.points.map(([x]) => x);
  const ys = outline.points.map(([, y]) => y);
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  let area = 0;
  outline.points.forEach(([x, y], i) => {
    const [nx, ny] = outline.points[(i + 1) % outline.points.length];
    area += x * ny - nx * y;
  });
  return { ...outline, box, area: Math.abs(area) / 2 };
}

function containsPoint(points, x, y) {
  let inside = false;
  for (let i = 0, j = points.length - 1; i < points.length; j = i++) {
    const [ax, ay] = points[i];
    const [bx, by] = points[j];
    // Each edge that crosses the horizontal ray to the right of the point toggles the result. The
    // first comparison excludes horizontal edges, so the division is never by zero.
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) inside = !inside;
  }
  return inside;
}
