/** Mentions are at the start of a message, as "[at:<player id>]". */
const TOKENS = /\[at:[^\]]+\]/g;

export const mentionToken = (playerId: string) => `[at:${playerId}]`;

const collapseSpaces = (text: string) => text.replace(/\s+/g, ' ').trim();

export const joinMentionsAndText = (playerIds: readonly string[], text: string) =>
  [...playerIds.map(mentionToken), text.trim()].filter(Boolean).join(' ');

export const stripMentionTokens = (text: string) => collapseSpaces(text.replace(TOKENS, ' '));

/** Adds the mentions that a translation service has lost. */
export function addMissingMentions(source: string, translation: string) {
  const lost = (source.match(TOKENS) ?? []).filter((token) => !translation.includes(token));
  return lost.length ? collapseSpaces([...lost, translation].join(' ')) : translation;
}

/** An unfinished mention: the position of "@", and the text between "@" and the caret. */
interface MentionQuery {
  atIndex: number;
  query: string;
}

export function findMentionQuery(text: string, caret: number): MentionQuery | null {
  const found = /(?:^|\s)@([^\s@[\]]*)$/.exec(text.slice(0, caret));
  return found && { atIndex: caret - found[1]!.length - 1, query: found[1]! };
}

export const hasMentionQuery = (text: string) => /(?:^|\s)@/.test(text);

interface Edited {
  text: string;
  caret: number;
}

export function insertMentionAt(text: string, position: number): Edited {
  const before = text.slice(0, position);
  const at = before === '' || /\s$/.test(before) ? '@' : ' @';
  return { text: before + at + text.slice(position), caret: position + at.length };
}

export const removeMentionQuery = (text: string, { atIndex, query }: MentionQuery): Edited => ({
  text: text.slice(0, atIndex) + text.slice(atIndex + 1 + query.length),
  caret: atIndex,
});

interface Authored {
  fromId: string;
  createdAt: number;
}

/** Returns player ids, latest message first. */
export const recentAuthors = (chats: readonly Authored[], ownId: string) => [
  ...new Set(
    [...chats]
      .sort((a, b) => b.createdAt - a.createdAt)
      .map(({ fromId }) => fromId)
      .filter((id) => id && id !== ownId),
  ),
];
