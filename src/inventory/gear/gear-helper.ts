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

  /** Returns the config ids of the best gear for each slot, from `worn` and `bag`. */
  autoSelectUnidentified(worn: readonly number[], bag: readonly GearRecord[]) {
    const cfgs = [
      ...worn.flatMap((id) => resolve(GearConfig).tryCfg(id) ?? []),
      ...bag.map(({ cfg }) => cfg),
    ];
    return GEAR_TYPE_LIST.flatMap(
      (slot) =>
        cfgs.filter(({ type }) => type === slot).sort(sortCfg)[0]?.id ??
        // The worn gear might be missing in `cfgs` because it is newer than this client. Keep it.
        worn.filter((id) => gearSlotOf(id) === slot),
    );
  },
};
