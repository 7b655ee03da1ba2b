import { eventBus } from '@/core/event-bus';
import { Lineup } from '@/hero/lineup/lineup';
import { LineupService } from '@/hero/lineup/lineup-service';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { CHARACTER_ID } from '@/hero/lineup/occupant';
import { ErrorCode, LineupType } from '@/proto-enums';
import { ExpeditionLineupRules } from '../lineup-edit/expedition-lineup';

/**
 * Excludes heroes that the player no longer owns and, on expeditions, members that are dead or below the minimum level.
 */
function availableMembers(lineup: Lineup): readonly string[] {
  if (lineup.type !== LineupType.expedition) return lineup.getHeroIds();
  const heroIds = ExpeditionLineupRules.createSelectStore(lineup).validCandidates.map(({ id }) => id);
  return ExpeditionLineupRules.isCharacterDead() ? heroIds : [CHARACTER_ID, ...heroIds];
}

/**
 * Copies the attack lineup, but leaves out members that can't fight. If none is left, the player sees an error. Returns
 * whether the copy has been saved.
 */
export async function copyAttackLineup(type: LineupType) {
  const attack = lineupStore.findByType(LineupType.attack)!;
  const copy = new Lineup(type);
  copy.setAll(attack.positions, attack.artifact);
  copy.keepOnly(availableMembers(copy));
  if (copy.isEmpty) {
    await eventBus.emit('error', ErrorCode.LINEUP_CANNOT_BE_EMPTY);
    return false;
  }
  return LineupService.update(copy);
}
