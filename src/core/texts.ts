/** An invite code: a player id with 18 or 19 digits, below 9.2 × 10^18 so that it fits into a signed 64-bit integer. */
export const LONG_ID_PATTERN = /^(?:\d{18}|[1-8]\d{18}|9[01]\d{17})$/;

// Excludes invisible characters. Allows combining marks: Thai and other scripts need them for vowels and tones.
const NAME_CHARACTERS = String.raw`(?:(?![\p{Default_Ignorable_Code_Point}\u2800])[\p{L}\p{N}\p{P}\p{S}\p{Extended_Pictographic}][\p{M}\u200D]*)+`;
/** The name of a player or guild: at most one space, not at the start or end. */
export const DISPLAY_NAME_PATTERN = new RegExp(`^${NAME_CHARACTERS}(?: ${NAME_CHARACTERS})?$`, 'u');

const MAIL_DOMAIN = String.raw`[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}`;
export const EMAIL_PATTERN = new RegExp(`^[a-zA-Z0-9._%+-]+@${MAIL_DOMAIN}$`);
/** A user name or an e-mail address. */
export const LOGIN_NAME_PATTERN = /^[a-zA-Z0-9._%+-]+(?:@[a-zA-Z0-9.-]*\.[a-zA-Z]{2,})?$/;

export const isEmail = (value: string) => EMAIL_PATTERN.test(value);

const WIDE =
  /[\u1100-\u115F\u231A\u231B\u2329\u232A\u23E9-\u23EC\u23F0\u23F3\u25FD\u25FE\u2614\u2615\u2648-\u2653\u267F\u2693\u26A1\u26AA\u26AB\u26BD\u26BE\u26C4\u26C5\u26CE\u26D4\u26EA\u26F2\u26F3\u26F5\u26FA\u26FD\u2705\u270A\u270B\u2728\u274C\u274E\u2753-\u2755\u2757\u2795-\u2797\u27B0\u27BF\u2B1B\u2B1C\u2B50\u2B55\u2E80-\u303E\u3041-\u33FF\u3400-\u4DBF\u4E00-\u9FFF\uA000-\uA4CF\uA960-\uA97F\uAC00-\uD7A3\uF900-\uFAFF\uFE10-\uFE19\uFE30-\uFE6F\uFF00-\uFF60\uFFE0-\uFFE6\u{1B000}-\u{1B2FF}\u{1F004}\u{1F0CF}\u{1F18E}\u{1F191}-\u{1F19A}\u{1F200}-\u{1F320}\u{1F32D}-\u{1F335}\u{1F337}-\u{1F37C}\u{1F37E}-\u{1F393}\u{1F3A0}-\u{1F3CA}\u{1F3CF}-\u{1F3D3}\u{1F3E0}-\u{1F3F0}\u{1F3F4}\u{1F3F8}-\u{1F43E}\u{1F440}\u{1F442}-\u{1F4FC}\u{1F4FF}-\u{1F53D}\u{1F54B}-\u{1F54E}\u{1F550}-\u{1F567}\u{1F57A}\u{1F595}\u{1F596}\u{1F5A4}\u{1F5FB}-\u{1F64F}\u{1F680}-\u{1F6C5}\u{1F6CC}\u{1F6D0}-\u{1F6D2}\u{1F6D5}-\u{1F6D7}\u{1F6DC}-\u{1F6DF}\u{1F6EB}\u{1F6EC}\u{1F6F4}-\u{1F6FC}\u{1F7E0}-\u{1F7EB}\u{1F7F0}\u{1F90C}-\u{1F93A}\u{1F93C}-\u{1F945}\u{1F947}-\u{1F9FF}\u{1FA70}-\u{1FAFF}\u{20000}-\u{3FFFD}]/u;

/**
 * The width of a text in columns: 2 for a wide character such as "中", 1 for any other. Most emoji have a width of 3,
 * because their second UTF-16 unit adds 1. The server counts in the same way.
 */
export function displayWidth(value = '') {
  let width = 0;
  for (let i = 0; i < value.length; i++)
    width += WIDE.test(String.fromCodePoint(value.codePointAt(i)!)) ? 2 : 1;
  return width;
}

/** Collapses white space, then removes characters from the end until the text fits. */
export function truncateToWidth(value: string, limit: number) {
  const characters = [...value.replace(/\s+/g, ' ')];
  let width = displayWidth(characters.join(''));
  while (width > limit && characters.length) width -= displayWidth(characters.pop());
  return characters.join('');
}

/** Collapses consecutive empty lines into one, so that a text can't push the content below it far down. */
export const collapseEmptyLines = (text: string) => text.replace(/\n\s*\n/g, '\n\n');

/** Removes the sent text from an input and keeps what the player has typed since. */
export const removeSentText = (text: string, sent: string) =>
  text.startsWith(sent) ? text.slice(sent.length) : text;

type KeyPaths<T> = {
  readonly [K in keyof T]: T[K] extends Record<string, unknown> ? KeyPaths<T[K]> : string;
};

/** Wraps a nested object so that reading a leaf returns its path, such as "ui.close", instead of its value. */
export function keyPathProxy<T extends object>(target: T, path = ''): KeyPaths<T> {
  return new Proxy(target, {
    get(inner, name) {
      if (typeof name === 'symbol') return undefined;
      const value = Object.hasOwn(inner, name) ? (inner as Record<string, unknown>)[name] : undefined;
      const full = path ? `${path}.${name}` : name;
      return typeof value === 'object' && value !== null ? keyPathProxy(value, full) : full;
    },
  }) as KeyPaths<T>;
}
