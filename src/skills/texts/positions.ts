/**
 * A text tells the numbers of a skill by their position: one text serves all levels. To find out where in a skill
 * each of its numbers ends up, the skill is built with numbers that betray their position.
 */
const MARKS = Array.from({ length: 24 }, (_, index) => 1 + (index + 1) / 1024);
const POSITIONS = new Map(MARKS.map((mark, index) => [mark, index + 1]));

export const markedArgs = (count: number) => MARKS.slice(0, count);

/** None for a number that the skill does not take from its arguments as it is. */
export const positionOf = (value: number) => POSITIONS.get(Math.abs(value));

/** As a template has it: `{3}`, or the number itself when it is the same at all levels. */
export const plainValue = (value: number) => {
  const position = positionOf(value);
  return position ? `{${position}}` : String(value);
};
export const percentValue = (value: number) => `[percent:${plainValue(value)}]`;
export const roundsValue = (value: number) => `[round:${plainValue(value)}]`;
