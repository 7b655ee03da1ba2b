import type { HeroBuild } from '@/hero/hero-attrs';
import { heroRefund } from '@/hero/hero-refund';
import { type HeroRevertRow, heroCompensation } from '@/hero/tables/hero-revert';
import { AssetList } from '@/rules/assets/asset-list';
import { multiplyCmds, sumCmds } from '@/rules/commands';

interface HeroSpace {
  heroCapacity: number;
  heroCount: number;
}

/**
 * Returns everything that the player gets for reverting a hero: new heroes at level 1, the equipment and a refund. Gold
 * or shards replace heroes that exceed the capacity.
 */
export function heroRevertGains(
  hero: HeroBuild,
  { gain }: Pick<HeroRevertRow, 'gain'>,
  { heroCapacity, heroCount }: HeroSpace,
) {
  // The reverted hero frees its own place.
  let free = Math.max(0, heroCapacity - (heroCount - 1));
  const returned = gain.flatMap((cmd) => {
    const count = cmd.count ?? 1;
    const placed = Math.min(count, free);
    free -= placed;
    return [
      ...(placed ? [{ ...cmd, count: placed }] : []),
      ...(placed < count ? multiplyCmds([heroCompensation(cmd.cfgId! % 100)], count - placed) : []),
    ];
  });
  return new AssetList(sumCmds([...heroRefund(hero), ...returned])).gain;
}
