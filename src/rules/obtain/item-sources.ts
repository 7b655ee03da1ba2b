import type { MenuType } from '@/proto-enums';

export enum ItemSourceType {
  item = 0,
  npc = 1,
  map = 2,
}
export enum TravelTargetType {
  tile = 0,
  npc = 1,
}

/** A character of the map who offers an item, and the menu in which it stands. */
export interface ItemSource {
  npcId: number;
  type: MenuType;
}

export type TravelTarget =
  | { type: TravelTargetType.tile; tileId: number }
  | { type: TravelTargetType.npc; npcId: number };

export type ItemSourceRow =
  | { type: ItemSourceType.item; cfgId: number; sources: readonly ItemSource[] }
  | { type: ItemSourceType.npc; cfgId: number; tileIds: readonly number[] }
  | { type: ItemSourceType.map; mapId: number; travels: readonly TravelTarget[] };

type Places = readonly (readonly [id: number, tileIds: readonly number[]])[];

/** Where characters stand. */
const NPC_TILES: Places = [
  [100_001, [90_003]],
  [100_002, [90_003, 90_005]],
  [100_003, [90_001]],
  [100_004, [90_004]],
  [100_005, [90_028]],
  [100_006, [90_002]],
  [100_007, [40_038, 90_029]],
  [100_008, [90_024]],
  [100_009, [90_015, 90_016, 90_017, 90_018, 90_019, 90_020, 90_021, 90_022, 90_023, 90_024, 90_026, 90_030]],
  [100_010, [90_027, 90_028]],
  [100_011, [90_028]],
  [100_012, [90_007, 90_008, 90_009, 90_010, 90_011, 90_012, 90_013, 90_014]],
  [100_013, [90_014]],
  [100_014, [90_002]],
  [100_015, [90_002]],
  [100_016, [90_002]],
  [100_020, [100_003]],
];

/** From where each region can be entered. */
const MAP_ENTRIES: Places = [
  [1002, [40_036, 50_024, 100_001, 120_008, 130_009, 140_008, 190_027, 220_016, 240_034]],
  [1003, [40_037, 540_015]],
  [1004, [20_079, 30_026, 150_038, 160_024, 170_042, 210_032, 230_021]],
  [1005, [20_081, 60_026, 250_014, 290_062, 560_001]],
  [1006, [50_023, 70_019, 80_063]],
  [1007, [60_027]],
  [1008, [60_025]],
  [1009, [40_038]],
  [1010, [20_046]],
  [1011, [150_039]],
  [1012, [20_082]],
  [1013, [20_062]],
  [1014, [20_064]],
  [1015, [40_025, 110_040]],
  [1016, [40_039, 580_001]],
  [1017, [40_040, 200_041]],
  [1018, [250_016, 310_046, 340_018]],
  [1019, [20_077]],
  [1020, [170_043]],
  [1021, [40_028]],
  [1022, [20_061]],
  [1023, [40_024]],
  [1024, [20_076]],
  [1025, [50_025, 180_067, 260_022]],
  [1026, [250_015, 270_027]],
  [1027, [260_023, 280_025]],
  [1028, [270_028, 290_058]],
  [1029, [50_026, 300_006, 310_044]],
  [1030, [290_061]],
  [1031, [180_066, 290_060]],
  [1034, [180_065, 370_052]],
  [1037, [340_019, 550_044]],
  [1038, [390_015, 400_012, 410_011, 420_031, 550_045]],
  [1039, [380_055]],
  [1040, [380_056]],
  [1041, [380_057]],
  [1042, [380_059, 450_013]],
  [1045, [420_032, 470_035]],
  [1047, [450_014, 480_019]],
  [1048, [470_036, 490_031]],
  [1049, [480_020]],
  [1054, [30_027]],
  [1055, [370_051, 380_058]],
  [1056, [50_012, 570_001]],
  [1057, [560_023]],
  [1058, [160_006]],
];

/** What can be looked up in the game's own guide. No character offers an item so far. */
export const itemSourceTable = (): ItemSourceRow[] => [
  ...NPC_TILES.map(([cfgId, tileIds]) => ({ type: ItemSourceType.npc as const, cfgId, tileIds })),
  ...MAP_ENTRIES.map(([mapId, tileIds]) => ({
    type: ItemSourceType.map as const,
    mapId,
    travels: tileIds.map((tileId) => ({ type: TravelTargetType.tile as const, tileId })),
  })),
];

export const findItemSources = (itemId: number): readonly ItemSource[] =>
  itemSourceTable().flatMap((row) =>
    row.type === ItemSourceType.item && row.cfgId === itemId ? row.sources : [],
  );
