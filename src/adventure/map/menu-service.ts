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

  npcInteract: (npcId: number, menuId: number): Promise<boolean> =>
    perform(MenuInteractRequest.create({ npcId, menu: menuId }), MenuInteractResponse, 'toast'),

  /** Fights. Whoever is beaten leaves the map when the rewards have been seen. */
  npcAttack(npcId: number, menuId: number): Promise<boolean> {
    const request = MenuAttackRequest.create({ npcId, menu: menuId, skip: false });
    return fight(request, MenuAttackResponse, {
      onEnd: ({ npcs }) => adventureMapStore.updateNpcs(npcs ?? []),
    });
  },

  /** `index` is the place of the product in the menu. */
  menuBuy: (npcId: number, menuId: number, index: number) =>
    perform(MenuBuyRequest.create({ npcId, menu: menuId, index }), MenuBuyResponse, 'toast'),
};
