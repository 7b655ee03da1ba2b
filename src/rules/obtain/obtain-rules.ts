import { getNpcNavigation } from '../npc-navigation';
import { type ItemSource, findItemSources } from './item-sources';

export interface ItemCfg {
  id: number;
  /** The page where the player can get the item. */
  route?: string;
}

export const ObtainRules = {
  findSources: findItemSources,
  findRoute: ({ route }: ItemCfg) => route ?? '',

  /** Finds an NPC that offers the item and that the player can reach. */
  resolveWalkableSource: (itemId: number, source?: ItemSource | null): ItemSource | null =>
    [...(source ? [source] : []), ...findItemSources(itemId)].find(({ npcId }) =>
      getNpcNavigation().canWalkTo(npcId),
    ) ?? null,

  canObtain: (cfg: ItemCfg, source?: ItemSource | null) =>
    !!ObtainRules.findRoute(cfg) || !!ObtainRules.resolveWalkableSource(cfg.id, source),
};
