import { collapseEmptyLines } from '@/core/texts';
import { PlayerMention } from './player-entry';

/** The only tag that players can use: a mention of another player. */
const MENTION = /\[at:(\d+)\]/;

/** Shows mentions, but all other tags as plain text. Otherwise, players could imitate texts of the game. */
export const PlayerText = ({ text }: { text: string }) =>
  // `split` puts the ids of the mentioned players at odd indexes.
  collapseEmptyLines(text)
    .split(MENTION)
    .map((part, index) => (index % 2 ? <PlayerMention key={index} id={part} /> : part));
