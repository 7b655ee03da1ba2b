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

/** An NPC that offers an item, and the menu that contains the offer. */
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
export const registerItemSources = (reader: typeof rows) => {
  rows = reader;
};

/** Where to find NPCs and how to reach regions. There are no rows for items yet, so `findItemSources` finds nothing. */
export const itemSourceTable = () => rows();

export const findItemSources = (itemId: number): readonly ItemSource[] =>
  itemSourceTable().flatMap((row) =>
    row.type === ItemSourceType.item && row.cfgId === itemId ? row.sources : [],
  );
