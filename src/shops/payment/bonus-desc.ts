/** Turkish has the percent sign before the number. */
const PERCENT = /%\d+|\d+(?:\.\d+)?\s?[%٪]/;

/** Splits "Extra 15%" into label and percentage, which is highlighted. */
export function splitBonusDesc(text: string) {
  const percent = PERCENT.exec(text);
  if (!percent) return { label: text };
  return {
    label: text.slice(0, percent.index).trimEnd(),
    percent: percent[0],
    /** Text after the percentage. Only some languages have it. */
    rest: text.slice(percent.index + percent[0].length).trimStart(),
  };
}
