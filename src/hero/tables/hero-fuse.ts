import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { FactionType } from '@/proto-enums';
import { heroStarId } from '@/rules/commands';
import { HeroBaseTable } from './hero-base';
import { type HeroMaterialSpec, anyHero, factionMaterialGroup, sameHero } from './hero-materials';

/** First row: to reach 6 stars, heroes 1108, 1109, 1110 and 1112 each consume a 5-star hero 1105. */
const TARGETS_BY_MATERIAL: Readonly<Record<number, readonly number[]>> = {
  1105: [1108, 1109, 1110, 1112],
  1106: [1107, 1111],
  1202: [1203, 1204, 1303],
  1303: [1202, 1304, 1305],
  1402: [1404, 1405],
  1501: [1402, 1403, 1406, 1505],
  1502: [1503, 1504],
  2101: [2104, 2106],
  2102: [2103, 2105],
  2103: [2203, 2506],
  2202: [2209, 2303],
  2203: [2206, 2207, 2208],
  2402: [2403, 2404, 2507, 2508],
  2504: [2204, 2402],
  2505: [2205],
  3104: [3108, 3504, 3505],
  3105: [3107, 3109],
  3203: [3403],
  3204: [3302, 3402],
  3301: [3110, 3303],
  3302: [3204, 3205, 3206, 3304],
  3401: [3203, 3207, 3503],
  4104: [4105, 4505, 4506],
  4303: [4106, 4107, 4202],
  4304: [4201, 4305, 4307],
  4305: [4304, 4306, 4308],
  4402: [4403, 4404, 4405],
  4503: [4406, 4504],
  5202: [5204, 5301, 5401, 5501],
  5203: [5101, 5205, 5503],
  5301: [5102, 5302, 5502],
  6101: [6102, 6103, 6202, 6402],
  6301: [6201, 6302, 6303, 6501, 6502],
};

/**
 * Creating a 5-star shadow or light hero consumes copies of this 3-star hero. For other 5-star heroes, the player can
 * use any 3-star heroes of the basic factions.
 */
const THREE_STAR_MATERIAL: { readonly [faction in FactionType]?: number } = {
  [FactionType.shadow]: 520_103,
  [FactionType.light]: 640_103,
};

export interface HeroFuseRow {
  /** The hero that the fusion creates. */
  id: number;
  materialCnt: number;
  /** The first hero turns into the hero `id`. The others are consumed. */
  materials: readonly HeroMaterialSpec[];
}

/** Fusions raise heroes from 4 to 5 and from 5 to 6 stars. */
export class HeroFuseConfig extends ConfigTable<number, HeroFuseRow> {
  private readonly materialOf = new Map(
    Object.entries(TARGETS_BY_MATERIAL).flatMap(([material, targets]) =>
      targets.map((target) => [target, heroStarId(Number(material), 5)]),
    ),
  );
  private readonly materialIds: ReadonlySet<number> = new Set(this.materialOf.values());

  /** Whether the fusion of another hero requires this hero. */
  isMaterial(id: number) {
    return this.materialIds.has(id);
  }

  protected createKeys() {
    return resolve(HeroBaseTable).cfgs.flatMap(({ id, minStar }) => [
      ...(minStar === 4 ? [heroStarId(id, 5)] : []),
      ...(this.materialOf.has(id) ? [heroStarId(id, 6)] : []),
    ]);
  }

  protected createConfig(id: number): HeroFuseRow {
    const baseId = Math.floor(id / 100);
    const { faction } = resolve(HeroBaseTable).cfg(baseId);
    const group = factionMaterialGroup(faction);
    const own = heroStarId(baseId, (id % 100) - 1);
    const kept = { ...sameHero(own, 1), keptBase: true };
    const materials =
      id % 100 === 6
        ? [kept, sameHero(own, 1), sameHero(this.materialOf.get(baseId)!, 1), anyHero(group, 5, 5)]
        : [kept, sameHero(own, 2), ...commonMaterials(faction, group)];
    return { id, materialCnt: materials.reduce((sum, { count }) => sum + count, 0), materials };
  }
}

function commonMaterials(faction: FactionType, group: FactionType) {
  const rare = THREE_STAR_MATERIAL[faction];
  return rare ? [sameHero(rare, 4), anyHero(group, 4, 5)] : [anyHero(group, 4, 5), anyHero(group, 3, 4)];
}
