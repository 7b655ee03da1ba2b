/*
 * Carries out the player's menu choices on the map: interacting, buying and attacking. Each route
 * finds the NPC on the player's tile, picks one of its menus by id and type, and applies the
 * menu's commands or products through the engine; an interaction can also use the menus of the
 * tile itself. An attack fights first, and only a win marks the NPC as defeated and applies the
 * commands.
 */
import { MapConfigService } from '@/adventure/map/map-config-service';
import type { MenuCfg } from '@/adventure/map/menu-cfg';
import { MenuHelper } from '@/adventure/map/menu-helper';
import {
  MapNpcUpdateMessage,
  MenuAttackRequest,
  MenuAttackResponse,
  MenuBuyRequest,
  MenuBuyResponse,
  MenuInteractRequest,
  MenuInteractResponse,
} from '@/adventure/map/messages';
import { BattleMetaAdventurePb } from '@/alias/battle';
import { CmdInteractResultPb } from '@/alias/cmd-results';
import { CmdInteractPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import type { Mob } from '@/hero/npc-rules';
import {
  BattleParty,
  BattleType,
  CmdSource,
  CondType,
  ErrorCode,
  LINEUP_POS_LIST,
  MenuType,
} from '@/proto-enums';
import { cmdCountAction } from '../../rules/action-counters';
import { satisfies } from '../../rules/conditions';
import { apply, onCommand, runCommands } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { fightEnemies } from '../battle/fight-mobs';
import { playersOn } from './map';
import { defeat, findNpcHere } from './map-npcs';
import { countForQuests } from './story-quests';

function requireMenu(
  player: Player,
  menus: readonly MenuCfg[],
  menuId: number | null | undefined,
  types: MenuType[],
) {
  // The type is part of the match, so an attack menu sent as an interaction isn't found and its
  // commands can't run without a fight.
  const menu = menus.find(({ id, type }) => id === menuId && types.includes(type));
  // A hidden menu gets the same answer as an unknown id. Only a visible menu reveals that its
  // condition isn't met.
  if (!menu || !satisfies(player, menu.visible)) return refuse(ErrorCode.MENU_NOT_FOUND);
  if (!satisfies(player, MenuHelper.getExecCond(menu)))
    refuse(menu.type === MenuType.travel ? ErrorCode.REGION_NOT_OPEN : ErrorCode.CONDITION_NOT_SATISFIED);
  return menu;
}

const requireNpc = (player: Player, npcId?: number | null) =>
  findNpcHere(player, npcId) ?? refuse(ErrorCode.MENU_NOT_FOUND);

// Any interaction command ends up here, whether it comes from a menu or a quest, so both raise the
// quest counters and the general action counter.
onCommand(CmdInteractPb, (player, { cfgId }) => {
  countForQuests(player, CondType.interact, cfgId!);
  return [
    CmdInteractResultPb.create({}),
    ...runCommands(player, cmdCountAction(CondType.interact, 1, cfgId!)),
  ];
});

route(MenuInteractRequest, (player, { npcId, menu: menuId }) => {
  // An `npcId` of 0 or none selects the menus of the tile.
  const { menus } = npcId
    ? requireNpc(player, npcId)
    : resolve(MapConfigService).tileCfg(player.profile.tileId);
  const menu = requireMenu(player, menus, menuId, [MenuType.interact, MenuType.pick, MenuType.travel]);
  return MenuInteractResponse.create({ results: apply(player, CmdSource.MENU_INTERACT, menu.cmds ?? []) });
});

route(MenuBuyRequest, (player, { npcId, menu: menuId, index }) => {
  const menu = requireMenu(player, requireNpc(player, npcId).menus, menuId, [MenuType.buy]);
  // Without an index, the first product is bought. An index outside the list is refused before
  // anything is applied.
  const { cost, gain } = menu.products?.[index ?? 0] ?? refuse(ErrorCode.BAD_REQUEST);
  return MenuBuyResponse.create({ results: apply(player, CmdSource.MENU_BUY, cost, gain) });
});

route(MenuAttackRequest, (player, { npcId, menu: menuId }) => {
  const npc = requireNpc(player, npcId);
  const menu = requireMenu(player, npc.menus, menuId, [MenuType.attack]);
  // The NPC takes the first lineup position and the extras follow: with two extras, the indexes
  // are 0, 1 and 2. All of them carry the `npcId` of the NPC that was attacked.
  const enemies = [npc as Mob, ...(menu.extras ?? [])].map(({ heroId, level, star }, index) => ({
    heroId: heroId!,
    level,
    star,
    pos: LINEUP_POS_LIST[index]!,
    npcId: npc.npcId,
  }));
  const meta = BattleMetaAdventurePb.create({ type: BattleType.adventure, npcId: npc.npcId });
  const battle = fightEnemies(player, meta, enemies);
  // Without a win, the NPC stays and the reply holds only the battle.
  if (battle.winner !== BattleParty.ATK) return MenuAttackResponse.create({ battle });

  const npcs = [defeat(npc.npcId)];
  // The attacker is left out because the reply already contains `npcs`.
  for (const other of playersOn(npc.tileId))
    if (other !== player) push(other, MapNpcUpdateMessage.create({ npcs }));
  // `npc.id` is shared by all NPCs of a kind, whereas the defeat above is recorded for the single
  // `npcId`.
  const kill = cmdCountAction(CondType.killNpc, 1, npc.id);
  const results = apply(player, CmdSource.MENU_ATTACK, menu.cmds ?? [], kill);
  countForQuests(player, CondType.killNpc, npc.id);
  return MenuAttackResponse.create({ battle, results, npcs });
});
