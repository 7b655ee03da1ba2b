const TEXTS_AND_DIGITS = /"(?:\\.|[^"\\])*"|\d+/g;

/** Ids can be too large for a JavaScript number, so they must become strings before `JSON.parse`. */
export const quoteBareNumbers = (text: string) =>
  text.replace(TEXTS_AND_DIGITS, (part) => (part.startsWith('"') ? part : `"${part}"`));

/** Returns an empty list if the text is invalid. */
export function parseMediaIds(text?: string | null): string[] {
  try {
    const ids: unknown = JSON.parse(quoteBareNumbers(text || '[]'));
    return Array.isArray(ids) ? ids.map(String).filter((id) => /^\d+$/.test(id)) : [];
  } catch {
    return [];
  }
}
