import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import { GEAR_TYPE_LIST } from '@/proto-enums';
import type { Stack } from '../stack';
import { gearSlotOf } from './gear-slot';
import { type GearCfg, GearConfig, gearName } from './tables/gear-config';

type Sorted = Pick<GearCfg, 'quality' | 'star' | 'id'>;

export type GearRecord = Stack<GearCfg>;

const sortCfg = (a: Sorted, b: Sorted) => b.quality - a.quality || b.star - a.star || b.id - a.id;

export const GearHelper = {
  getName: gearName,
  setName: (t: Translator, setId: number): string => t.cfg.gearSet[setId] ?? '',
  /** Best gear first. */
  sortCfg,

  /**
   * Returns the best gear for each slot. Worn gear that this client version doesn't know is only kept if the bag has no
   * gear for its slot.
   */
  autoSelectUnidentified(worn: readonly number[], bag: readonly GearRecord[]) {
    const cfgs = [
      ...worn.flatMap((id) => resolve(GearConfig).tryCfg(id) ?? []),
      ...bag.map(({ cfg }) => cfg),
    ];
    return GEAR_TYPE_LIST.flatMap(
      (slot) =>
        cfgs.filter(({ type }) => type === slot).sort(sortCfg)[0]?.id ??
        worn.filter((id) => gearSlotOf(id) === slot),
    );
  },
};
