import { compareStructural, computed } from 'mobx';
import { resolve } from '@/core/container';
import { characterStore } from '@/player/character/character-store';
import { ClaimStatus, CmdType, CondType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { conditionStore } from '@/rules/condition-store';
import type { Cond } from '@/rules/conditions';
import { CondHelper } from '@/rules/conditions/cond-helper';
import { CondRouteResolver } from '@/rules/conditions/cond-routes';
import { AdventureService } from '../map/adventure-service';
import { MapIds } from '../map/map-ids';
import { npcsOnTile } from '../map/npcs-on-tile';
import { MapOpenConfig } from '../map/tables/open-regions';
import { NpcConfigService } from '../npc/npc-table';
import type { StoryQuest } from './story-quest';
import { StoryQuestHelper } from './story-quest-helper';
import { storyQuestStore } from './story-quest-store';
import { StoryQuestConfig } from './tables/story-quests';

/**
 * The next step in a quest chain: an NPC to meet (`npcCfgId`) or a page to open (`route`). If both are missing, the
 * player must add a tile to the Dawn Box, which is a list of tiles to teleport to.
 */
export interface StoryStep {
  questId: number;
  /** Unlike `getClaimStatus`, this is `acceptable` even if the NPC that gives the quest is on another tile. */
  status: ClaimStatus;
  npcCfgId?: number;
  tileId?: number;
  route?: string;
}

const givesItem = (cmds: readonly Cmd[] | null | undefined, itemId: number): boolean =>
  !!cmds?.some(
    ({ type, cfgId, cmds: inner }) =>
      (type === CmdType.addItem && cfgId === itemId) || givesItem(inner, itemId),
  );

const findNpcWithItem = (itemId: number) =>
  resolve(NpcConfigService)
    .allNpcCfgs()
    .find(({ menus }) => menus.some(({ cmds }) => givesItem(cmds, itemId)))?.id;

/**
 * Returns the tile where an NPC is, if possible the player's own tile. Some NPCs only appear when the player arrives:
 * for them, returns the configured tile.
 */
function locateNpc(npcCfgId: number) {
  const here = characterStore.tileId;
  const tileId = npcsOnTile(here).some(({ id }) => id === npcCfgId)
    ? here
    : (AdventureService.resolveNpcTile(npcCfgId) ?? resolve(NpcConfigService).cfgs(npcCfgId)[0]?.tileId);
  return { npcCfgId, tileId };
}

/** Returns where the player can fulfill the first unmet condition of a quest. */
function locateGoal(cond: Cond, values: StoryQuest['values']): Partial<StoryStep> {
  const unmet = CondHelper.targetConds(cond).find((part) => !conditionStore.satisfy(part, values));
  if (!unmet) return {};
  const cfgId = unmet.cfgId ?? 0;
  if (unmet.type === CondType.killNpc || unmet.type === CondType.interact) return locateNpc(cfgId);
  const carrier = unmet.type === CondType.item && findNpcWithItem(cfgId);
  return carrier ? locateNpc(carrier) : { route: CondRouteResolver.resolveRoutes(unmet)[0] };
}

function findStep(chainId: number): StoryStep | null {
  const quest = storyQuestStore.findByChainId(chainId);
  if (quest && quest.status !== ClaimStatus.claimed) {
    const { id: questId, returnTo, returnCond } = quest.cfg;
    const status = StoryQuestHelper.getClaimStatus(questId)!;
    const place =
      status === ClaimStatus.claimable ? locateNpc(returnTo) : locateGoal(returnCond, quest.values);
    return { questId, status, ...place };
  }
  const next = resolve(StoryQuestConfig).cfgs.find(
    (cfg) => cfg.chainId === chainId && cfg.prevId === (quest?.cfgId ?? 0),
  );
  return next && conditionStore.satisfy(next.acceptCond)
    ? { questId: next.id, status: ClaimStatus.acceptable, ...locateNpc(next.givenBy) }
    : null;
}

const isInClosedRegion = ({ tileId }: StoryStep) =>
  tileId !== undefined && !resolve(MapOpenConfig).isOpen(MapIds.toRegionCfgId(tileId));

function findSteps() {
  const chains = new Set(resolve(StoryQuestConfig).cfgs.map(({ chainId }) => chainId));
  const steps = [...chains].flatMap((chainId) => findStep(chainId) ?? []);
  // Steps in closed regions are last, because the player can't go there.
  return [...steps.filter((step) => !isInClosedRegion(step)), ...steps.filter(isInClosedRegion)];
}

const steps = computed(findSteps, { equals: compareStructural });

/** Returns a list with the next step of each quest chain. `NextStoryStep` only shows the first entry. */
export const nextSteps = () => steps.get();
