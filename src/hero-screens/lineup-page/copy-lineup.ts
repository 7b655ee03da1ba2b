import { Lineup } from '@/hero/lineup/lineup';
import { LineupService } from '@/hero/lineup/lineup-service';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { type Occupant, isCharacterHeroId } from '@/hero/lineup/occupant';
import { LineupType } from '@/proto-enums';
import { ExpeditionLineupRules } from '../lineup-edit/expedition-lineup';

/** Leaves out who can't go on an expedition. */
function fitForExpedition(lineup: Lineup) {
  const { validCandidates } = ExpeditionLineupRules.createSelectStore(lineup);
  const fits = (id: Occupant) =>
    isCharacterHeroId(id)
      ? !ExpeditionLineupRules.isCharacterDead()
      : validCandidates.some((hero) => hero.id === id);
  lineup.setAll(lineup.positions.map((id) => (fits(id) ? id : null)));
}

/** Lets the attacking team serve for something else too. True when it is saved. */
export function copyAttackLineup(type: LineupType) {
  const attack = lineupStore.findByType(LineupType.attack)!;
  const copy = new Lineup(type);
  copy.setAll(attack.positions, attack.artifact);
  if (type === LineupType.expedition) fitForExpedition(copy);
  return LineupService.update(copy);
}
