import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { ClassType, type FactionType, type Quality } from '@/proto-enums';
import { heroStarFaction } from '@/rules/commands/hero-pools';

/** Determines the stats, price and rarity of a hero. For example, 8000 is "SSR". Training dummies have -1. */
type Worth = -1 | 25 | 50 | 120 | 2000 | 4000 | 6000 | 8000 | 10_000 | 12_000;
/** Heroes with the same range of stars and the same worth. */
type HeroGroup = readonly [minStar: number, maxStar: number, worth: Worth, ids: readonly number[]];
/** The heroes of the first release. */
const FIRST_HEROES: readonly HeroGroup[] = [
  [1, 1, 25, [1101, 2501, 3201, 4401]],
  [2, 2, 50, [1301, 2201, 3101, 4301]],
  [
    3,
    3,
    120,
    [
      1102, 1103, 1201, 1302, 1401, 2301, 2302, 2401, 2502, 2503, 3102, 3103, 3202, 3501, 3502, 4101, 4102,
      4302, 4501, 4502, 5201, 6401,
    ],
  ],
  [
    4,
    5,
    2000,
    [
      1104, 1105, 1106, 1501, 1502, 2101, 2102, 2202, 2504, 2505, 3104, 3105, 3106, 3301, 3401, 4103, 4104,
      4303, 4402, 4503,
    ],
  ],
  [4, 5, 4000, [5202, 5203, 6101, 6301]],
  [4, 9, 4000, [1202, 1303, 1402, 2103, 2203, 2402, 3203, 3204, 3302, 4304, 4305, 4403, 5301, 6201]],
  [5, 10, -1, [1100, 2100, 3100, 4100, 5100, 6100]],
  [
    5,
    15,
    4000,
    [
      1107, 1108, 1203, 1304, 1403, 1503, 2104, 2204, 2205, 2303, 2403, 2506, 2507, 3107, 3108, 3205, 3402,
      3503, 3504, 4105, 4106, 4201, 4404, 4504, 4505,
    ],
  ],
  [5, 15, 6000, [1204, 1404, 1405, 1504, 2105, 2206, 3109, 4306, 5101, 5204, 6102, 6302]],
  [
    5,
    15,
    8000,
    [1109, 1110, 1305, 2207, 2208, 2404, 3110, 3206, 3303, 3403, 4202, 4307, 4405, 5501, 5502, 6501],
  ],
  [
    5,
    15,
    10000,
    [
      1111, 1112, 1406, 1505, 2106, 2209, 2508, 3207, 3304, 3505, 4107, 4308, 4406, 4506, 5205, 5302, 6303,
      6402,
    ],
  ],
  [5, 15, 12000, [5102, 5401, 5503, 6103, 6202, 6502]],
];

type HeroRow = readonly [id: number, minStar: number, maxStar: number, worth: Worth];
/**
 * Add new heroes at the end of this list. Any other place would change the `version` of older heroes, the teams of
 * enemies and the ids of shop goods.
 *
 * The digits of an id are the faction (1 undead, 2 arcane, 3 demon, 4 nature, 5 shadow, 6 light), the class (1 warrior,
 * 2 mage, 3 priest, 4 assassin, 5 ranger) and the next free number.
 */
const ADDED_HEROES: readonly HeroRow[] = [];

const ROWS: readonly HeroRow[] = [
  ...FIRST_HEROES.flatMap(([minStar, maxStar, worth, ids]) =>
    ids.map((id): HeroRow => [id, minStar, maxStar, worth]),
  ),
  ...ADDED_HEROES,
];

/** The second digit of a hero's id is its class, except for these heroes. */
const CLASS_EXCEPTIONS: { readonly [id: number]: ClassType } = { 5501: ClassType.assassin };

export interface HeroBaseCfg {
  id: number;
  faction: FactionType;
  classType: ClassType;
  minStar: number;
  maxStar: number;
  worth: number;
  /**
   * 0 for the heroes of the first release, then 1, 2, 3 … in the order in which heroes were added. Groups of enemies
   * only include heroes up to a certain version.
   */
  version: number;
}

export class HeroBaseTable extends ConfigTable<number, HeroBaseCfg> {
  private readonly rowOf = new Map(ROWS.map((row) => [row[0], row]));

  protected createKeys() {
    return ROWS.map(([id]) => id);
  }

  protected createConfig(id: number): HeroBaseCfg {
    const [, minStar, maxStar, worth] = this.rowOf.get(id)!;
    return {
      id,
      faction: Math.floor(id / 1000) - 1,
      classType: CLASS_EXCEPTIONS[id] ?? (Math.floor(id / 100) % 10) - 1,
      minStar,
      maxStar,
      worth,
      version: ADDED_HEROES.findIndex(([added]) => added === id) + 1,
    };
  }
}

/** The worth in diamonds of a common hero with 1, 2, 3 and 4 stars. `getWorth` increases it for rarer heroes. */
const STAR_WORTH = [20, 40, 120, 240];
const toBaseId = (heroStarId: number) => Math.floor(heroStarId / 100);

export const HeroBaseRules = {
  toBaseId,
  toFaction: heroStarFaction,

  worthToQuality: (worth: number): Quality => Math.max(0, Math.min(Math.ceil(worth / 2000) - 1, 5)),

  /** 6 to 9 stars share one icon, 10 and more share another. */
  genIcon({ id, worth }: Pick<HeroBaseCfg, 'id' | 'worth'>, star: number) {
    if (worth === -1) return 'hero-0';
    const step = star >= 10 ? 10 : Math.min(star, 6);
    return `hero-${id * 100 + step}`;
  },

  /** The worth in diamonds. */
  getWorth(heroStarId: number) {
    const { worth } = resolve(HeroBaseTable).cfg(toBaseId(heroStarId));
    const atStar = STAR_WORTH[(heroStarId % 100) - 1];
    return atStar === undefined ? worth : Math.round(atStar * Math.max(1, worth / 2000));
  },
};
