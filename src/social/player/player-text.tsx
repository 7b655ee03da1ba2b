import { collapseEmptyLines } from '@/core/texts';
import { PlayerMention } from './player-entry';

/** The one tag that players may write: a mention of another player. */
const MENTION = /\[at:(\d+)\]/;

/** What a player has written, as it was written: other markup would let players fake the game's own texts. */
export const PlayerText = ({ text }: { text: string }) =>
  // Splitting by a pattern with one group leaves the ids at the odd places.
  collapseEmptyLines(text)
    .split(MENTION)
    .map((part, index) => (index % 2 ? <PlayerMention key={index} id={part} /> : part));
