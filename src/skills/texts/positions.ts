/**
 * Skill texts contain placeholders such as `{3}` for the third argument of a skill, so that one text fits all levels.
 * To find out where each argument is used, the skill is built with these unique numbers as arguments.
 */
const PLACEHOLDER_ARGS = Array.from({ length: 24 }, (_, index) => 1 + (index + 1) / 1024);
const POSITIONS = new Map(PLACEHOLDER_ARGS.map((arg, index) => [arg, index + 1]));

export const placeholderArgs = (count: number) => PLACEHOLDER_ARGS.slice(0, count);

/** If `value` is one of the unique numbers or its negative, returns the position of that argument. */
export const argPosition = (value: number) => POSITIONS.get(Math.abs(value));

/** Returns a text such as "15", or the placeholder "{3}" if `value` stands for the third argument of the skill. */
export const plainValue = (value: number) => {
  const position = argPosition(value);
  return position ? `{${position}}` : String(value);
};
export const percentValue = (value: number) => `[percent:${plainValue(value)}]`;
export const roundsValue = (value: number) => `[round:${plainValue(value)}]`;
