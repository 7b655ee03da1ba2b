import { Lineup } from '@/hero/lineup/lineup';
import { LineupService } from '@/hero/lineup/lineup-service';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { CHARACTER_ID } from '@/hero/lineup/occupant';
import { LineupType } from '@/proto-enums';
import { ExpeditionLineupRules } from '../lineup-edit/expedition-lineup';

/**
 * Excludes heroes that the player no longer owns and, on expeditions, members that are dead or below the minimum level.
 */
function availableMembers(lineup: Lineup): readonly string[] {
  if (lineup.type !== LineupType.expedition) return lineup.getHeroIds();
  const heroIds = ExpeditionLineupRules.createSelectStore(lineup).validCandidates.map(({ id }) => id);
  return ExpeditionLineupRules.isCharacterDead() ? heroIds : [CHARACTER_ID, ...heroIds];
}

/** Copies the attack lineup, but leaves out members that can't fight. Returns whether the copy has been saved. */
export function copyAttackLineup(type: LineupType) {
  const attack = lineupStore.findByType(LineupType.attack)!;
  const copy = new Lineup(type);
  copy.setAll(attack.positions, attack.artifact);
  const available = availableMembers(copy);
  copy.setAll(copy.positions.map((id) => (id !== null && available.includes(id) ? id : null)));
  return LineupService.update(copy);
}
