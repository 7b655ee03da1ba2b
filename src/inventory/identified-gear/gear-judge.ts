import { Quality } from '@/proto-enums';
import type { IdentifiedGear } from './identified-gear';

/** What the rules of identification make of a piece's rolls. */
interface GearJudge {
  checkQuality(gear: IdentifiedGear): Quality;
  calcCombatPower(gear: IdentifiedGear): number;
}

let judge: GearJudge = { checkQuality: () => Quality.common, calcCombatPower: () => 0 };

/** The rules enter themselves when their module loads. */
export const enterGearJudge = (entered: GearJudge) => {
  judge = entered;
};

export const checkQuality = (gear: IdentifiedGear) => judge.checkQuality(gear);

/** The strongest first; then by quality, and by the stars that the id ends with. */
export const identifiedSorter = (a: IdentifiedGear, b: IdentifiedGear) =>
  judge.calcCombatPower(b) - judge.calcCombatPower(a) ||
  checkQuality(b) - checkQuality(a) ||
  (b.cfgId % 10) - (a.cfgId % 10) ||
  b.cfgId - a.cfgId;
