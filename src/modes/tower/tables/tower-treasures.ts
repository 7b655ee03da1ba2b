/*
 * Determines the treasure of a tower floor. Each 100 floors raise the tier, which selects both the
 * gear tier and the row of `ITEMS`.
 */
import { gearIdOf } from '@/inventory/gear/gear-tier';
import { GEAR_TYPE_LIST } from '@/proto-enums';
import { type Cmd, cmdAddGear, cmdAddItem } from '@/rules/commands';

export const FLOORS_PER_TREASURE = 5;
/** On every 25th floor, the treasure contains items, not gear. */
const FLOORS_PER_ITEM = 25;
const FLOORS_PER_TIER = 100;
/** The gear tier on the lowest floors. It increases by 1 every 100 floors. */
const FIRST_GEAR_TIER = 5;

/**
 * The outer index is the tier, and the inner entries take turns on the 25th floors.
 */
const ITEMS: readonly (readonly (readonly [cfgId: number, count: number])[])[] = [
  [
    [10_008, 4],
    [20_003, 30],
  ],
  [
    [10_008, 8],
    [20_003, 30],
  ],
  [
    [10_008, 12],
    [10_011, 2],
  ],
  [
    [10_020, 10],
    [10_011, 4],
  ],
  [
    [10_020, 10],
    [10_011, 6],
  ],
  [
    [10_020, 15],
    [10_011, 8],
    [10_009, 3],
    [10_012, 1],
  ],
  [
    [10_020, 15],
    [10_011, 10],
    [10_009, 3],
    [10_012, 2],
  ],
  [
    [10_020, 20],
    [10_011, 10],
    [10_009, 4],
    [10_012, 3],
  ],
  [
    [10_020, 20],
    [10_011, 10],
    [10_009, 4],
    [10_012, 4],
  ],
  [
    [10_020, 20],
    [10_011, 10],
    [10_009, 5],
    [10_012, 5],
  ],
];

export function towerStageTreasure(floor: number): Cmd[] {
  if (floor % FLOORS_PER_TREASURE) return [];
  // From floor 900, the tier stays at 9, the last row, so gear stops at tier 14.
  const tier = Math.min(Math.floor(floor / FLOORS_PER_TIER), ITEMS.length - 1);
  if (floor % FLOORS_PER_ITEM === 0) {
    const items = ITEMS[tier]!;
    // Floor 125 has tier 1 and index (5 - 1) % 2 = 0, which gives 8 of item 10_008.
    return [cmdAddItem(...items[(floor / FLOORS_PER_ITEM - 1) % items.length]!)];
  }
  // Item floors use up a turn too: floor 20 has index 3 and floor 30 has index 5, before the
  // remainder.
  const slot = GEAR_TYPE_LIST[(floor / FLOORS_PER_TREASURE - 1) % GEAR_TYPE_LIST.length]!;
  return [cmdAddGear(gearIdOf(slot, FIRST_GEAR_TIER + tier))];
}
