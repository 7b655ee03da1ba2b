/**
 * Skill texts contain placeholders such as `{3}` instead of values, so that one text fits all levels. To find the
 * position of each value, the skill is built with these unique numbers as values.
 */
const MARKS = Array.from({ length: 24 }, (_, index) => 1 + (index + 1) / 1024);
const POSITIONS = new Map(MARKS.map((mark, index) => [mark, index + 1]));

export const markedArgs = (count: number) => MARKS.slice(0, count);

/** Returns the position of `value` in the list from `markedArgs`, starting at 1. Undefined for other values. */
export const argPosition = (value: number) => POSITIONS.get(Math.abs(value));

/** Returns a placeholder such as `{3}`, or the number itself if it's the same at all levels. */
export const plainValue = (value: number) => {
  const position = argPosition(value);
  return position ? `{${position}}` : String(value);
};
export const percentValue = (value: number) => `[percent:${plainValue(value)}]`;
export const roundsValue = (value: number) => `[round:${plainValue(value)}]`;
