/*
 * Reads menu entries without changing them: finds one by id, and derives its label, its
 * destination and its condition for running. A travel label is built from the first two: the type
 * name, then the name of the destination tile.
 */
import type { Translator } from '@/i18n-shared';
import { CmdType, MenuType } from '@/proto-enums';
import { condAlways } from '@/rules/conditions';
import { MapIds } from './map-ids';
import type { MenuCfg } from './menu-cfg';

const getMenuName = (t: Translator, type: MenuType): string => t.enum.menuType[type];

/**
 * The first `moveTo` command decides, and later ones are ignored. Null means that there is no
 * destination.
 */
const findMoveToTileId = ({ cmds }: Pick<MenuCfg, 'cmds'>) =>
  cmds?.find(({ type }) => type === CmdType.moveTo)?.cfgId ?? null;

export const MenuHelper = {
  findMenu: (menus: readonly MenuCfg[], menuId: number) => menus.find(({ id }) => id === menuId),
  getMenuName,
  findMoveToTileId,
  // An entry without its own condition counts as always runnable.
  getExecCond: ({ exec }: Pick<MenuCfg, 'exec'>) => exec?.cond ?? condAlways(),

  /** Returns, for example, "Travel Dawn Pier". */
  getTravelMenuName(t: Translator, menu: Pick<MenuCfg, 'cmds'>) {
    const travel = getMenuName(t, MenuType.travel);
    const tileId = findMoveToTileId(menu);
    return tileId === null ? travel : `${travel} ${MapIds.getTileName(t, tileId)}`;
  },
};
