import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { type AttrDelta, withSource } from '@/hero/attributes/attr-delta';
import type { Translator } from '@/i18n-shared';
import { AttrSource, type FactionType, Quality } from '@/proto-enums';
import { type AssetCfg } from '@/rules/assets/asset-tables';
import { type Cmd, cmdAddItem, cmdAddTrinket, cmdDiamond } from '@/rules/commands';
import { ARTIFACT_DESIGNS } from './artifact-designs';
import { type Design, growthAt } from './trinket-design';
import {
  BASE_DESIGN,
  COMMON_DESIGNS,
  EPIC_DESIGNS,
  LEGENDARY_DESIGNS,
  RARE_DESIGNS,
  UNCOMMON_DESIGNS,
} from './trinket-designs';

/** This trinket is worth 1 star experience. A refund of 520 star experience consists of 520 of these trinkets. */
export const TRINKET_BASE_ID = 100_001;
const ARTIFACT_SHARD = 40_004;
const SHARDS_PER_TRINKET = 30;
const MAX_STAR = 6;

interface QualityRow {
  designs: readonly Design[];
  levels: number;
  /** A one-star trinket gives this much star experience to the trinket that consumes it. */
  baseStarExp: number;
  starUpExp: number;
  priceBase: number;
  worth: number;
}
const row = (
  designs: readonly Design[],
  levels: number,
  baseStarExp: number,
  starUpExp: number,
  priceBase: number,
  worth: number,
): QualityRow => ({ designs, levels, baseStarExp, starUpExp, priceBase, worth });

const ROWS: Readonly<Record<Quality, QualityRow>> = {
  [Quality.common]: row(COMMON_DESIGNS, 4, 2, 4, 0, 150),
  [Quality.uncommon]: row(UNCOMMON_DESIGNS, 4, 4, 18, 1000, 300),
  [Quality.rare]: row(RARE_DESIGNS, 5, 15, 56, 10_000, 600),
  [Quality.epic]: row(EPIC_DESIGNS, 5, 65, 142, 50_000, 2400),
  [Quality.legendary]: row(LEGENDARY_DESIGNS, 6, 240, 285, 100_000, 7500),
  [Quality.artifact]: row(ARTIFACT_DESIGNS, 11, 520, 520, 200_000, 15_000),
};

/** The upgrade from tier 0 to 1 costs one six-star copy of the trinket, from tier 1 to 2 two copies, and so on. */
const TIER_UP_COPIES = [1, 2, 3, 4, 5];
const tierTotal = (tier: number) => TIER_UP_COPIES.slice(0, tier).reduce((sum, copies) => sum + copies, 1);
const FACTION_WORTH = 1.6;
const revertDiamonds = (tier: number) => 50 * (tier - 1) ** 2 + 150 * (tier - 1) + 200;

export interface TrinketCfg extends AssetCfg {
  id: number;
  /** The id of the trinket at its next star or tier, or 0 at the highest one. */
  nextId: number;
  star: number;
  /** Trinkets start at tier 0. Artifact trinkets with six stars can reach tier 5. */
  tier: number;
  /** Value in diamonds. */
  worth: number;
  /** Selling price in gold. */
  price: number;
  attrs: readonly AttrDelta[];
  /** Heroes of this faction also get `factionAttrs`. Don't test `if (faction)`: `FactionType.undead` is 0. */
  faction?: FactionType;
  factionAttrs: readonly AttrDelta[];
  disassembleGain: readonly Cmd[];
  revertCost: readonly Cmd[];
  /** The trinkets that the player gets for reverting this one. If a count is negative, the player pays them. */
  revertGain: readonly Cmd[];
  starUpExp: number;
  /** The trinket gives this much star experience to the trinket that consumes it. */
  starTotalExp: number;
  tierUpExp: number;
  tierTotalExp: number;
}

/** All levels of a trinket have the same base id, name and icon. */
export const trinketBaseId = (id: number) => Math.floor(id / 100);
const qualityOf = (id: number): Quality => Math.floor(id / 100_000) - 1;

export class TrinketConfigService extends ConfigTable<number, TrinketCfg> {
  protected createKeys() {
    const kinds = Object.values(ROWS).flatMap(({ designs, levels }, quality) =>
      designs.flatMap((_, index) =>
        Array.from(
          { length: levels },
          (__, level) => (quality + 1) * 100_000 + (index + 1) * 100 + level + 1,
        ),
      ),
    );
    return [TRINKET_BASE_ID, ...kinds];
  }

  protected createConfig(id: number): TrinketCfg {
    if (!this.contains(id)) throw new Error(`No trinket has the id ${id}`);
    const quality = qualityOf(id);
    const { designs, baseStarExp, starUpExp, priceBase, worth } = ROWS[quality];
    const design = designs[(trinketBaseId(id) % 1000) - 1] ?? BASE_DESIGN;
    const level = id % 100;
    const star = Math.min(MAX_STAR, level);
    const tier = level - star;
    const hasAllStars = star === MAX_STAR;
    const nextId = this.contains(id + 1) ? id + 1 : 0;
    const starTotalExp = id === TRINKET_BASE_ID ? 1 : tier ? 0 : baseStarExp + starUpExp * (star - 1);
    const tierTotalExp = hasAllStars ? tierTotal(tier) : 0;
    const refundedStarExp = starTotalExp - baseStarExp;
    return {
      id,
      nextId,
      star,
      tier,
      quality,
      icon: `trinket-${trinketBaseId(id)}`,
      worth: worth * (design.faction === undefined ? 1 : FACTION_WORTH),
      price: (starTotalExp * 200 + priceBase) * Math.max(1, tierTotalExp),
      attrs: withSource(AttrSource.trinket, growthAt(design.attrs, level)),
      faction: design.faction,
      factionAttrs: withSource(AttrSource.trinket, growthAt(design.factionAttrs, level)),
      disassembleGain:
        quality === Quality.artifact
          ? [
              cmdAddItem(ARTIFACT_SHARD, SHARDS_PER_TRINKET * tierTotalExp),
              ...(refundedStarExp > 0 ? [cmdAddTrinket(TRINKET_BASE_ID, refundedStarExp)] : []),
            ]
          : [],
      revertCost: tier ? [cmdDiamond(-revertDiamonds(tier))] : [],
      revertGain: tier
        ? [cmdAddTrinket(id - tier, tierTotalExp), cmdAddTrinket(TRINKET_BASE_ID, -baseStarExp)]
        : [],
      starUpExp: nextId && !hasAllStars ? starUpExp : 0,
      starTotalExp,
      tierUpExp: hasAllStars ? (TIER_UP_COPIES[tier] ?? 0) : 0,
      tierTotalExp,
    };
  }
}

export const trinketName = (t: Translator, id: number): string => t.cfg.trinket[trinketBaseId(id)] ?? '';

/** Includes the bonuses for heroes of the given faction. */
export function trinketAttrs(id: number, faction?: FactionType): readonly AttrDelta[] {
  const cfg = resolve(TrinketConfigService).tryCfg(id);
  if (!cfg) return [];
  return faction !== undefined && faction === cfg.faction ? [...cfg.attrs, ...cfg.factionAttrs] : cfg.attrs;
}
