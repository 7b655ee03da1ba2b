import type { FocusEvent, KeyboardEvent } from 'react';

const CONTROLS = 'button:not(:disabled), [href], input:not(:disabled), [tabindex="0"]';
/** The cell of a grid that the Tab key focuses first: the selected cell. */
const FIRST_FOCUSED = '[aria-current=true], [aria-selected=true]';
const INPUTS = 'input, textarea, [role="slider"]';

const controlsOf = (grid: Element) => [...grid.querySelectorAll<HTMLElement>(CONTROLS)];

/** The last focused cell of each grid. The Tab key returns to it. */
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

/** Returns the nearest control in a direction, preferably straight ahead. */
function findNeighbor(
  from: HTMLElement,
  controls: readonly HTMLElement[],
  [dx, dy]: readonly [number, number],
) {
  const start = centerOf(from);
  let nearest: HTMLElement | undefined;
  let minDistance = Infinity;
  for (const control of controls) {
    const { x, y } = centerOf(control);
    const ahead = (x - start.x) * dx + (y - start.y) * dy;
    const aside = Math.abs((x - start.x) * dy) + Math.abs((y - start.y) * dx);
    // The left and right arrow keys keep the focus in its row.
    if (ahead < 2 || (dx && aside > from.offsetHeight / 2)) continue;
    const distance = ahead + aside * 3;
    if (distance < minDistance) [nearest, minDistance] = [control, distance];
  }
  return nearest;
}

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget: grid, target, key } = event;
  if (!(target instanceof HTMLElement) || event.ctrlKey || event.altKey || event.metaKey) return;
  const controls = controlsOf(grid);
  if (key === 'Tab') {
    // Focus the first or last control: from there, the browser itself moves the focus out of the grid.
    controls.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
    lastCells.set(grid, target);
    return;
  }
  const direction = DIRECTIONS[key];
  if (!direction || target.closest(INPUTS)) return;
  const next = findNeighbor(target, controls, direction);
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
    last && grid.contains(last)
      ? last
      : (controls.find((control) => control.matches(FIRST_FOCUSED)) ?? controls[0]);
  const byKey = target.matches(':focus-visible') && !target.matches(INPUTS);
  if (entered && byKey && cell && cell !== target) cell.focus();
  else lastCells.set(grid, target);
}

/** The Tab key enters and leaves the grid in one step. The arrow keys move between its cells. */
export const GRID_KEY_HANDLERS = { onKeyDown, onFocus };
