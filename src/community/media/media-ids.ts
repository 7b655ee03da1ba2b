const TEXTS_AND_DIGITS = /"(?:\\.|[^"\\])*"|\d+/g;

/** Ids may be larger than a number holds exactly, so they are made texts before JSON is read. */
export const quoteBareNumbers = (text: string) =>
  text.replace(TEXTS_AND_DIGITS, (part) => (part.startsWith('"') ? part : `"${part}"`));

/** The ids in the JSON text that posts and comments carry; none when it can't be read. */
export function parseMediaIds(text?: string | null): string[] {
  try {
    const ids: unknown = JSON.parse(quoteBareNumbers(text || '[]'));
    return Array.isArray(ids) ? ids.map(String).filter((id) => /^\d+$/.test(id)) : [];
  } catch {
    return [];
  }
}
