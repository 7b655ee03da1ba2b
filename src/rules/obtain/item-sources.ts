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

type TravelTarget =
  | { type: TravelTargetType.tile; tileId: number }
  | { type: TravelTargetType.npc; npcId: number };

export type ItemSourceRow =
  | { type: ItemSourceType.item; cfgId: number; sources: readonly ItemSource[] }
  | { type: ItemSourceType.npc; cfgId: number; tileIds: readonly number[] }
  | { type: ItemSourceType.map; mapId: number; travels: readonly TravelTarget[] };

let rows: () => readonly ItemSourceRow[] = () => [];
/** The map tells who stands where and how its regions are reached. */
export const registerItemSources = (reader: typeof rows) => {
  rows = reader;
};

/** What can be looked up in the game's own guide. No character offers an item so far. */
export const itemSourceTable = () => rows();

export const findItemSources = (itemId: number): readonly ItemSource[] =>
  itemSourceTable().flatMap((row) =>
    row.type === ItemSourceType.item && row.cfgId === itemId ? row.sources : [],
  );
