import type { Translator } from '@/i18n-shared';
import { CmdType, type SummonType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import type { SummonTypeCfg } from './tables/summon-type-config';

export const SummonTypeNames = {
  typeName: (t: Translator, type: SummonType) => t.enum.summonType[type].name,
  typeDesc: (t: Translator, type: SummonType) => t.enum.summonType[type].desc ?? '',
};

/**
 * `count1` is the number of summons paid with tokens. The others cost diamonds. Without a price in diamonds, all are
 * paid with tokens.
 */
export function splitSummonCost({ count, cost1, cost2 }: SummonTypeCfg) {
  const tokens = new AssetList(cost1);
  const diamonds = new AssetList(cost2);
  const count1 = cost2.length ? Math.min(count, tokens.satisfiedTimes) : count;
  const parts = [tokens.multiply(count1), diamonds.multiply(count - count1)];
  return {
    count1,
    cost: parts.flatMap(({ cost }) => cost).filter((asset) => asset.count),
    enough: parts.every((part) => part.enough),
  };
}

/**
 * The last command in `gain` and in `special` grants a random hero or random shards. Merges these two commands, so that
 * the preview shows everything that is possible.
 */
export function previewGains({ gain, special }: SummonTypeCfg): Cmd[] {
  const pools = [gain.at(-1), special.at(-1)].flatMap((pool) => pool?.cmds ?? []);
  return [...gain.slice(0, -1), { type: CmdType.weightGroup, count: 1, cmds: pools }];
}
