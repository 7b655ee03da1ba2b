import { fight } from '@/battle/fight';
import { perform } from '@/core/requests';
import { adventureMapStore } from './adventure-map-store';
import {
  MenuAttackRequest,
  MenuAttackResponse,
  MenuBuyRequest,
  MenuBuyResponse,
  MenuInteractRequest,
  MenuInteractResponse,
} from './messages';

/** What characters and tiles offer. Each answers whether the server agreed. */
export const MenuService = {
  /** The menu of the tile on which the player stands. */
  tileInteract: (menuId: number) => MenuService.npcInteract(0, menuId),

  async npcInteract(npcId: number, menuId: number): Promise<boolean> {
    const request = MenuInteractRequest.create({ npcId, menu: menuId });
    return !!(await perform(request, MenuInteractResponse, 'toast'));
  },

  /** Fights. Whoever is beaten leaves the map when the rewards have been seen. */
  npcAttack(npcId: number, menuId: number): Promise<boolean> {
    const request = MenuAttackRequest.create({ npcId, menu: menuId, skip: false });
    return fight(request, MenuAttackResponse, {
      onEnd: ({ npcs }) => adventureMapStore.updateNpcs(npcs ?? []),
    });
  },

  /** `index` is the place of the product in the menu. */
  async menuBuy(npcId: number, menuId: number, index: number) {
    const request = MenuBuyRequest.create({ npcId, menu: menuId, index });
    return !!(await perform(request, MenuBuyResponse, 'toast'));
  },
};
