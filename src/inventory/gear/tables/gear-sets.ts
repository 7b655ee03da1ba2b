import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { type AttrDelta, attackBonus, healthBonus, withSource } from '@/hero/attributes/attr-delta';
import { AttrSource, GearType } from '@/proto-enums';
import { gearSlotOf } from '../gear-slot';
import { gearIdOf, gearTierOf } from '../gear-tier';

const SLOTS = [GearType.weapon, GearType.ring, GearType.helmet, GearType.armor];
const SET_COUNT = 11;
/** Set 1 consists of gear of tier 8, set 2 of tier 9, and so on. */
const TIER_BEFORE_SETS = 7;

interface GearSetCfg {
  id: number;
  cfgIds: readonly number[];
  /** The bonuses for wearing one, two, three and four pieces. They add up. */
  attrs: readonly (readonly AttrDelta[])[];
}

const BONUSES: readonly ((id: number) => AttrDelta[])[] = [
  () => [],
  (id) => [healthBonus(0.05 + id * 0.01)],
  (id) => [attackBonus(id * 0.01)],
  (id) => [healthBonus(id * 0.01)],
];

/** Weapon, ring, helmet and armor of the same tier form a set. */
export class GearSetConfig extends ConfigTable<number, GearSetCfg> {
  protected createKeys() {
    return Array.from({ length: SET_COUNT }, (_, index) => index + 1);
  }

  protected createConfig(id: number): GearSetCfg {
    return {
      id,
      cfgIds: SLOTS.map((slot) => gearIdOf(slot, id + TIER_BEFORE_SETS)),
      attrs: BONUSES.map((bonus) => withSource(AttrSource.gearSet, bonus(id))),
    };
  }

  /** Returns null for gear without a set. */
  cfgByGearId(gearId: number) {
    const slot = gearSlotOf(gearId);
    return slot !== undefined && SLOTS.includes(slot)
      ? this.tryCfg(gearTierOf(gearId) - TIER_BEFORE_SETS)
      : null;
  }
}

export function gearSetAttrs(gearIds: readonly number[]): AttrDelta[] {
  const counts = new Map<GearSetCfg, number>();
  for (const gearId of gearIds) {
    const set = resolve(GearSetConfig).cfgByGearId(gearId);
    if (set) counts.set(set, (counts.get(set) ?? 0) + 1);
  }
  return [...counts].flatMap(([set, count]) => set.attrs.slice(0, count).flat());
}
