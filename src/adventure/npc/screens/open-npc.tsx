/*
 * Decides what happens when the player selects an NPC and carries out the chosen menu. `openNpc`
 * prefers a quest conversation, then collects quests and visible menus, and either opens something
 * directly or shows the drawer, whose buttons lead to `runNpcMenu`. Where a server request decides
 * the outcome, the drawer closes only after success.
 */
import { eventBus } from '@/core/event-bus';
import { preloadPage, waitForPage } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { openLineupEditor } from '@/hero-screens/lineup-edit/open-lineup-editor';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { currentTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { ErrorCode, LineupType, MenuType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { condAlways } from '@/rules/conditions';
import type { MenuCfg } from '../../map/menu-cfg';
import { MenuHelper } from '../../map/menu-helper';
import { MenuService } from '../../map/menu-service';
import { openStoryQuestDialog } from '../../quest/screens/story-quest-panel';
import { StoryQuestHelper } from '../../quest/story-quest-helper';
import { findActiveQuestTalk } from '../../quest/story-quest-texts';
import type { NpcCfg } from '../npc-cfg';
import { NpcMenuDrawer } from './npc-menu-drawer';
import { openNpcShopDialog } from './npc-shop-dialog';
import { openNpcLinesDialog, openNpcTalkDialog, openQuestTalkDialog } from './npc-talk';

/**
 * Gives a quest the shape of a menu, so that both fit into one list. It is always visible because
 * the quest lookup has already made the selection.
 */
const questMenu = ({ id }: { id: number }): MenuCfg => ({ id, type: MenuType.quest, visible: condAlways() });

/** Opens a conversation, a quest, a shop or the menu drawer, depending on what the NPC offers. */
export function openNpc(npc: NpcCfg): unknown {
  const talk = findActiveQuestTalk(currentTranslation.t, npc.id);
  if (talk) return openQuestTalkDialog(npc, talk);
  const menus = [
    ...StoryQuestHelper.getQuestByNpcCfgId(npc.id).map(questMenu),
    ...npc.menus.filter(({ visible }) => conditionStore.satisfy(visible)),
  ];
  const [first] = menus;
  if (!first) return openNpcLinesDialog(npc);
  // A lone quest or shop opens without the drawer. A lone attack or journey still goes through it,
  // so selecting an NPC does not start one at once.
  if (menus.length === 1 && (first.type === MenuType.quest || first.type === MenuType.buy))
    return runNpcMenu(first, npc);
  // Starts loading early, which shortens the wait in `attack`.
  if (menus.some(({ type }) => type === MenuType.attack)) preloadPage(ROUTES.GAME_BATTLE);
  return openDialog(({ dismiss }) => (
    <NpcMenuDrawer npc={npc} menus={menus} run={(menu) => runNpcMenu(menu, npc, dismiss)} />
  ));
}

async function attack({ npcId }: NpcCfg, menuId: number, dismiss?: Dismiss) {
  const fight = () => MenuService.npcAttack(npcId, menuId);
  if (!lineupStore.isEmpty(LineupType.attack)) {
    await waitForPage(ROUTES.GAME_BATTLE);
    // The player may have closed the drawer during the wait, which cancels the attack. Without
    // `dismiss` the comparison sees undefined and the attack continues.
    if (dismiss?.isOpen() === false) return;
    if (await fight()) dismiss?.();
    return;
  }
  // Without a lineup the drawer makes way for the editor, which receives the attack as a callback.
  dismiss?.();
  await openLineupEditor(LineupType.attack, fight);
}

/** `dismiss` closes the drawer that shows the menu. */
export async function runNpcMenu(menu: MenuCfg, npc: NpcCfg, dismiss?: Dismiss): Promise<void> {
  const { id, type } = menu;
  // Quests have their own check below, and a conversation needs none to be opened.
  const hasCondition = type !== MenuType.quest && type !== MenuType.talk;
  // Visibility was checked when the drawer opened. This is the separate condition for executing
  // the menu, evaluated at the moment of the click and before any request.
  if (hasCondition && !conditionStore.satisfy(MenuHelper.getExecCond(menu)))
    return eventBus.emit(
      'error',
      type === MenuType.travel ? ErrorCode.REGION_NOT_OPEN : ErrorCode.CONDITION_NOT_SATISFIED,
    );
  switch (type) {
    case MenuType.quest:
      if (!StoryQuestHelper.canViewQuestDialog(id)) return;
      openStoryQuestDialog(id);
      return dismiss?.();
    case MenuType.interact:
    case MenuType.travel:
      // After a failure the drawer stays open for another attempt.
      if (await MenuService.npcInteract(npc.npcId, id)) dismiss?.();
      return;
    case MenuType.talk:
      openNpcTalkDialog(npc, id);
      return dismiss?.();
    case MenuType.attack:
      return attack(npc, id, dismiss);
    case MenuType.buy:
      openNpcShopDialog(npc, id);
      return dismiss?.();
  }
}
