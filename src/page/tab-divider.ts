export type TabAlign = 'center' | 'start' | 'end';
type ReadingDirection = 'ltr' | 'rtl';

const DEFAULT_TAB_BORDER_COLOR = 'var(--border)';
const TRANSPARENT = /^(transparent|rgba?\(.*[,/]\s*0\))$/;
const SIDES = ['borderTopColor', 'borderLeftColor', 'borderRightColor', 'borderBottomColor'] as const;

function borderColor(trigger: Element) {
  const style = getComputedStyle(trigger);
  return (
    SIDES.map((side) => style[side]).find((color) => color && !TRANSPARENT.test(color)) ??
    DEFAULT_TAB_BORDER_COLOR
  );
}

/** Returns the opacity of a computed color. Colors without an alpha value are opaque. */
export function colorAlpha(color: string) {
  const alpha = /\/\s*([\d.]+)\s*\)$/.exec(color) ?? /^rgba\([^,]+,[^,]+,[^,]+,\s*([\d.]+)\)$/.exec(color);
  return alpha ? Number(alpha[1]) : 1;
}

/** Returns the most frequent color. If several are equally frequent, the most transparent one. */
export function dominantColor(colors: readonly string[]) {
  const count = (color: string) => colors.filter((other) => other === color).length;
  return colors.reduce((best, color) => {
    const lead = count(color) - count(best);
    return lead > 0 || (lead === 0 && colorAlpha(color) < colorAlpha(best)) ? color : best;
  }, colors[0]!);
}

const isActive = (trigger: Element) => trigger.getAttribute('data-state') === 'active';

export function dominantInactiveTabTone(triggers: readonly Element[]) {
  const inactive = triggers.filter((trigger) => !isActive(trigger));
  const counted = inactive.length ? inactive : triggers.slice(0, 1);
  return dominantColor(counted.map(borderColor)) ?? DEFAULT_TAB_BORDER_COLOR;
}

export function activeTabBorderColor(triggers: readonly Element[]) {
  const trigger = triggers.find(isActive) ?? triggers[0];
  return trigger ? borderColor(trigger) : DEFAULT_TAB_BORDER_COLOR;
}

interface Extent {
  left: number;
  right: number;
}

const clampPercent = (value: number) => Math.min(Math.max(value, 0), 100);

/** Returns the CSS background of the line along a row of tabs. The line fades out where the row has no tabs. */
export function tabDividerGradient(
  align: TabAlign,
  color: string,
  direction: ReadingDirection,
  row: Extent,
  triggers: readonly Extent[],
) {
  const width = row.right - row.left;
  if (!triggers.length || width <= 0) return color;
  const left = ((Math.min(...triggers.map((trigger) => trigger.left)) - row.left) / width) * 100;
  const right = ((Math.max(...triggers.map((trigger) => trigger.right)) - row.left) / width) * 100;
  const rtl = direction === 'rtl';
  const start = clampPercent(rtl ? 100 - right : left);
  const end = clampPercent(rtl ? 100 - left : right);
  const line = (...stops: string[]) => `linear-gradient(to ${rtl ? 'left' : 'right'}, ${stops.join(', ')})`;

  if (align === 'end')
    return start <= 0 ? color : line('transparent 0%', `${color} ${start}%`, `${color} 100%`);
  if (align === 'start')
    return end >= 100 ? color : line(`${color} 0%`, `${color} ${end}%`, 'transparent 100%');
  if (start <= 0 && end >= 100) return color;
  const from = Math.min(end, 1.5 * start);
  const to = Math.max(start, end - 0.5 * (100 - end));
  const [solidFrom, solidTo] = from < to ? [from, to] : [10, 90];
  return line('transparent 0%', `${color} ${solidFrom}%`, `${color} ${solidTo}%`, 'transparent 100%');
}

/**
 * Returns the CSS clip path that hides the line below the active tab or, if `revealed` is true, shows it. `align` is
 * the side or center from which the line appears.
 */
export function tabIndicatorClip(align: TabAlign, direction: ReadingDirection, revealed: boolean) {
  if (revealed) return 'inset(0)';
  if (align === 'center') return 'inset(0 50%)';
  const cutRight = (align === 'start') === (direction === 'ltr');
  return cutRight ? 'inset(0 100% 0 0)' : 'inset(0 0 0 100%)';
}
