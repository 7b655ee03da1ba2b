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

/** All functions return whether the request succeeded. */
export const MenuService = {
  tileInteract: (menuId: number) => MenuService.npcInteract(0, menuId),

  npcInteract: (npcId: number, menuId: number): Promise<boolean> =>
    perform(MenuInteractRequest.create({ npcId, menu: menuId }), MenuInteractResponse, 'toast'),

  /** Defeated NPCs only disappear from the map after the player has seen the rewards. */
  npcAttack(npcId: number, menuId: number): Promise<boolean> {
    const request = MenuAttackRequest.create({ npcId, menu: menuId, skip: false });
    return fight(request, MenuAttackResponse, {
      onEnd: ({ npcs }) => adventureMapStore.updateNpcs(npcs ?? []),
    });
  },

  /** `index` is the position of the product in the menu. */
  menuBuy: (npcId: number, menuId: number, index: number) =>
    perform(MenuBuyRequest.create({ npcId, menu: menuId, index }), MenuBuyResponse, 'toast'),
};
