/*
 * Builds the config of each bounty quest from two tables. A quest's id leads to its tier, which
 * sets the quality, the duration and the requirements, and to its own row, which sets the reward
 * and the weight. The cost is the same for all quests.
 */
import { ConfigTable } from '@/core/config-table';
import { HOUR_MS } from '@/core/time-units';
import { Quality } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdBountyPoint, cmdDiamond } from '@/rules/commands';

export interface BountyQuestCfg {
  id: number;
  quality: Quality;
  /**
   * In ms. The tiers give it in hours.
   */
  duration: number;
  /**
   * Comes from the quest's own row, so quests of one tier can differ in it.
   */
  weight: number;
  /**
   * Number of places in the hero drawer, and the most heroes that can be selected.
   */
  heroCount: number;
  /**
   * Only a number: the factions themselves come with the quest's record.
   */
  factionCount: number;
  /** At least one hero must have this many stars. */
  starLimit: number;
  /**
   * Amounts are negative here, unlike in `gain`.
   */
  cost: readonly Cmd[];
  gain: readonly Cmd[];
}

/**
 * Each tier below has one hero more than factions. `autoSelect` relies on this room: it picks one
 * hero per faction and may append another one for the star limit.
 */
type Tier = readonly [quality: Quality, hours: number, heroCount: number, factionCount: number, star: number];

/** The key is the first digit of the quest ids. */
const TIERS: Readonly<Record<number, Tier>> = {
  1: [Quality.common, 2, 2, 1, 2],
  2: [Quality.uncommon, 4, 2, 1, 3],
  3: [Quality.rare, 6, 3, 2, 3],
  4: [Quality.epic, 8, 3, 2, 4],
  5: [Quality.legendary, 12, 4, 3, 5],
  6: [Quality.artifact, 16, 4, 3, 6],
};

/**
 * The key is the quest id, and its hundreds must exist in `TIERS`: a quest 701 needs a tier 7, or
 * creating its config throws. The quest page looks up the title by the same id, so a new row needs
 * a translated name too.
 */
const ROWS: Readonly<Record<number, readonly [gain: Cmd, weight: number]>> = {
  101: [cmdDiamond(10), 10_400],
  102: [cmdAddItem(10_010, 2), 10_400],
  103: [cmdAddItem(20_002, 20), 10_400],
  104: [cmdAddItem(10_007, 1), 10_400],
  105: [cmdAddItem(10_008, 1), 10_400],
  201: [cmdDiamond(20), 5200],
  202: [cmdAddItem(10_010, 4), 5200],
  203: [cmdAddItem(20_002, 40), 5200],
  204: [cmdAddItem(10_007, 2), 5200],
  205: [cmdAddItem(10_008, 2), 5200],
  301: [cmdDiamond(40), 3700],
  302: [cmdAddItem(10_010, 6), 800],
  303: [cmdAddItem(20_003, 10), 3700],
  304: [cmdAddItem(10_007, 3), 3700],
  305: [cmdAddItem(10_008, 3), 3700],
  401: [cmdDiamond(100), 2000],
  402: [cmdAddItem(10_011, 1), 700],
  403: [cmdAddItem(10_011, 2), 100],
  404: [cmdAddItem(20_003, 30), 100],
  405: [cmdAddItem(20_004, 30), 100],
  406: [cmdAddItem(20_005, 30), 100],
  407: [cmdAddItem(20_006, 30), 100],
  408: [cmdAddItem(20_007, 30), 100],
  409: [cmdAddItem(20_008, 30), 100],
  410: [cmdAddItem(20_009, 30), 100],
  411: [cmdAddItem(10_007, 4), 750],
  412: [cmdAddItem(10_007, 6), 400],
  413: [cmdAddItem(10_007, 8), 100],
  414: [cmdAddItem(10_007, 10), 40],
  415: [cmdAddItem(10_007, 20), 10],
  416: [cmdAddItem(10_008, 4), 700],
  417: [cmdAddItem(10_008, 6), 350],
  418: [cmdAddItem(10_008, 8), 110],
  419: [cmdAddItem(10_008, 10), 40],
  420: [cmdAddItem(10_026, 1), 80],
  421: [cmdAddItem(10_026, 2), 20],
  501: [cmdDiamond(300), 250],
  502: [cmdAddItem(10_012, 1), 50],
  503: [cmdAddItem(20_010, 20), 6],
  504: [cmdAddItem(20_011, 20), 6],
  505: [cmdAddItem(20_012, 20), 6],
  506: [cmdAddItem(20_013, 20), 6],
  507: [cmdAddItem(20_014, 20), 6],
  508: [cmdAddItem(20_015, 20), 6],
  509: [cmdAddItem(20_016, 20), 6],
  510: [cmdAddItem(20_010, 15), 10],
  511: [cmdAddItem(20_011, 15), 10],
  512: [cmdAddItem(20_012, 15), 10],
  513: [cmdAddItem(20_013, 15), 10],
  514: [cmdAddItem(20_014, 15), 10],
  515: [cmdAddItem(20_015, 15), 10],
  516: [cmdAddItem(20_016, 15), 10],
  517: [cmdAddItem(10_013, 200), 108],
  518: [cmdAddItem(10_009, 2), 120],
  519: [cmdAddItem(40_002, 20), 160],
  601: [cmdDiamond(600), 73],
  602: [cmdAddItem(10_012, 2), 20],
  603: [cmdAddItem(20_010, 40), 2],
  604: [cmdAddItem(20_011, 40), 2],
  605: [cmdAddItem(20_012, 40), 2],
  606: [cmdAddItem(20_013, 40), 2],
  607: [cmdAddItem(20_014, 40), 2],
  608: [cmdAddItem(20_015, 40), 2],
  609: [cmdAddItem(20_016, 40), 2],
  610: [cmdAddItem(20_010, 30), 3],
  611: [cmdAddItem(20_011, 30), 3],
  612: [cmdAddItem(20_012, 30), 3],
  613: [cmdAddItem(20_013, 30), 3],
  614: [cmdAddItem(20_014, 30), 3],
  615: [cmdAddItem(20_015, 30), 3],
  616: [cmdAddItem(20_016, 30), 3],
  617: [cmdAddItem(10_013, 400), 15],
  618: [cmdAddItem(10_009, 4), 32],
  619: [cmdAddItem(40_003, 15), 25],
};

/**
 * All quest configs share this one array, so it must not be changed in place. Copy the config to
 * give a quest another cost.
 */
const COST = [cmdBountyPoint(-2000)];

export class BountyQuestConfig extends ConfigTable<number, BountyQuestCfg> {
  protected createKeys() {
    // Object keys are strings, but the table is keyed by number. Integer keys are listed in
    // ascending order, so 101 comes first regardless of the order of the rows.
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(id: number): BountyQuestCfg {
    // Quest 417 gives 4.17, rounded down to tier 4: epic, 8 hours, 3 heroes, 2 factions and 4
    // stars. Its row adds 6 of item 10_008 and the weight 350. The division finds the first digit
    // only for ids of three digits.
    const [quality, hours, heroCount, factionCount, starLimit] = TIERS[Math.floor(id / 100)]!;
    const [gain, weight] = ROWS[id]!;
    const duration = hours * HOUR_MS;
    return { id, quality, duration, weight, heroCount, factionCount, starLimit, cost: COST, gain: [gain] };
  }
}
