import { TeamArenaUpdateMessage } from '@/modes/team-arena/messages';
import { push } from '../../wire/main-channel';
import { isBot } from '../../world/players';
import type { Player } from '../../world/world';
import { type Team, playersOf, stateOf } from './teams';

/**
 * Sends the new state of the team to its members. `except` is the player who sent the request: the response already
 * contains the new state.
 */
export function pushTeam(team: Team, except?: Player) {
  for (const player of playersOf(team))
    if (player !== except && !isBot(player))
      push(player, TeamArenaUpdateMessage.create({ teamArena: stateOf(player) }));
}
