/** Turkish writes the sign first. */
const PERCENT = /%\d+|\d+(?:\.\d+)?\s?[%٪]/;

/** "Extra 15%" in its parts, so that the number can stand out. */
export function splitBonusDesc(text: string) {
  const percent = PERCENT.exec(text);
  if (!percent) return { label: text };
  return {
    label: text.slice(0, percent.index).trimEnd(),
    percent: percent[0],
    /** Some languages say the number first. */
    rest: text.slice(percent.index + percent[0].length).trimStart(),
  };
}
