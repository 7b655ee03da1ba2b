import type { FocusEvent, KeyboardEvent } from 'react';

const CONTROLS = 'button:not(:disabled), [href], input:not(:disabled), [tabindex="0"]';
/** Where the Tab key enters a grid in which nothing had the focus yet. */
const CURRENT = '[aria-current=true], [aria-selected=true]';
const FIELDS = 'input, textarea, [role="slider"]';

const controlsOf = (grid: Element) => [...grid.querySelectorAll<HTMLElement>(CONTROLS)];

/** The cell that had the focus last, to which the Tab key returns. */
const lastCells = new WeakMap<Element, HTMLElement>();

const DIRECTIONS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

const centerOf = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { x: left + width / 2, y: top + height / 2 };
};

/** The next control as it is seen: straight on before aside. */
function neighbour(from: HTMLElement, controls: readonly HTMLElement[], [dx, dy]: readonly [number, number]) {
  const start = centerOf(from);
  let nearest: HTMLElement | undefined;
  let least = Infinity;
  for (const control of controls) {
    const { x, y } = centerOf(control);
    const ahead = (x - start.x) * dx + (y - start.y) * dy;
    const aside = Math.abs((x - start.x) * dy) + Math.abs((y - start.y) * dx);
    // A row has no end in the one below it.
    if (ahead < 2 || (dx && aside > from.offsetHeight / 2)) continue;
    const distance = ahead + aside * 3;
    if (distance < least) [nearest, least] = [control, distance];
  }
  return nearest;
}

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget: grid, target, key } = event;
  if (!(target instanceof HTMLElement) || event.ctrlKey || event.altKey || event.metaKey) return;
  const controls = controlsOf(grid);
  if (key === 'Tab') {
    // From the edge the browser goes on to what stands beside the grid.
    controls.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
    lastCells.set(grid, target);
    return;
  }
  const direction = DIRECTIONS[key];
  if (!direction || target.closest(FIELDS)) return;
  const next = neighbour(target, controls, direction);
  if (!next) return;
  event.preventDefault();
  next.focus();
}

function onFocus({ currentTarget: grid, target, relatedTarget }: FocusEvent<HTMLElement>) {
  if (!(target instanceof HTMLElement)) return;
  const entered = relatedTarget instanceof Element && !grid.contains(relatedTarget);
  const last = lastCells.get(grid);
  const controls = controlsOf(grid);
  const cell =
    last && grid.contains(last) ? last : (controls.find((one) => one.matches(CURRENT)) ?? controls[0]);
  const byKey = target.matches(':focus-visible') && !target.matches(FIELDS);
  if (entered && byKey && cell && cell !== target) cell.focus();
  else lastCells.set(grid, target);
}

/** Makes a grid one stop of the Tab key, with the arrow keys inside. */
export const GRID_KEYS = { onKeyDown, onFocus };
