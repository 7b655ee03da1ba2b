import type { Mob } from '@/hero/npc-rules';
import { MenuType } from '@/proto-enums';
import { type Cmd, cmdInteract, cmdMoveTo } from '@/rules/commands';
import { type Cond, condAlways, condRegionOpen } from '@/rules/conditions';
import { MapIds } from './map-ids';

interface MenuProduct {
  cost: readonly Cmd[];
  gain: readonly Cmd[];
}

/** An entry in the menu of an NPC or a map tile, such as a shop, a journey or a fight. */
export interface MenuCfg {
  /** The id of the entry. Always 0 in the menu of a map tile. */
  id: number;
  type: MenuType;
  /** The commands that run when the player chooses the entry. For a fight: the reward for winning. */
  cmds?: readonly Cmd[];
  exec?: { cond?: Cond };
  visible: Cond;
  products?: readonly MenuProduct[];
  /** Enemies that join the NPC in a fight. */
  extras?: readonly Mob[];
}

const menu = (type: MenuType, cmds: readonly Cmd[], visible: Cond): MenuCfg => ({
  id: 0,
  type,
  cmds,
  exec: { cond: condAlways() },
  visible,
});

export const travelMenu = (tileId: number, visible = condAlways()): MenuCfg => ({
  ...menu(MenuType.travel, [cmdMoveTo(tileId)], visible),
  exec: { cond: condRegionOpen(MapIds.toRegionCfgId(tileId)) },
});
export const attackMenu = (gain: readonly Cmd[] = [], visible = condAlways()) =>
  menu(MenuType.attack, gain, visible);
export const interactMenu = (interactId: number, visible = condAlways()) =>
  menu(MenuType.interact, [cmdInteract(interactId)], visible);
export const pickMenu = (cmds: readonly Cmd[], visible = condAlways()) => menu(MenuType.pick, cmds, visible);
export const buyMenu = (products: readonly MenuProduct[], visible = condAlways()): MenuCfg => ({
  id: 0,
  type: MenuType.buy,
  exec: { cond: condAlways() },
  visible,
  products,
});
