import { getNpcNavigation } from '../npc-navigation';
import { type ItemSource, findItemSources } from './item-sources';

export interface ItemCfg {
  id: number;
  /** The page where the player can get the item. */
  route?: string;
}

/** Finds out where the player can get an item. */
export const ObtainRules = {
  findSources: findItemSources,
  findRoute: ({ route }: ItemCfg) => route ?? '',

  /** Finds a character who offers the item and to whom the player can walk. */
  resolveWalkableSource: (itemId: number, source?: ItemSource | null): ItemSource | null =>
    [...(source ? [source] : []), ...findItemSources(itemId)].find(({ npcId }) =>
      getNpcNavigation().canWalkTo(npcId),
    ) ?? null,

  canObtain: (cfg: ItemCfg, source?: ItemSource | null) =>
    !!ObtainRules.findRoute(cfg) || !!ObtainRules.resolveWalkableSource(cfg.id, source),
};
