/*
 * Keeps the current quest of each chain and takes it from accepted to claimed. Accepting stores
 * the quest with counters at zero, the map menus raise them through `countForQuests`, and claiming
 * applies the return commands and stores the quest as claimed. Whether a quest can be accepted or
 * claimed is worked out by `statusOf` from the stored quest, its counters and the player's state.
 * Earlier quests of a chain aren't stored.
 */
import { NpcConfigService } from '@/adventure/npc/npc-table';
import {
  QuestAcceptRequest,
  QuestAcceptResponse,
  QuestClaimRequest,
  QuestClaimResponse,
  QuestDataRequest,
  QuestDataResponse,
  QuestDeleteRequest,
  QuestDeleteResponse,
  QuestInteractRequest,
  QuestInteractResponse,
  QuestPb,
  QuestProgressMessage,
} from '@/adventure/quest/messages';
import { questStatus } from '@/adventure/quest/quest-status';
import { type StoryQuestCfg, StoryQuestConfig } from '@/adventure/quest/tables/story-quests';
import { CmdChangeQuestResultPb } from '@/alias/cmd-results';
import { CmdChangeQuestPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { ClaimStatus, CmdSource, CondType, ErrorCode, FeatureType } from '@/proto-enums';
import { cmdInteract } from '@/rules/commands';
import { type Cond, compareNumber, condAlways } from '@/rules/conditions';
import { flattenCond } from '@/rules/conditions/flatten';
import { FeatureTable } from '@/rules/features/feature-table';
import { registerCondTest, requireCond, satisfies } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { findNpcHere } from './map-npcs';

interface Counter {
  /**
   * Links the counter to the condition with the same `valueId` in the quest's `returnCond`.
   */
  valueId: string;
  value: number;
}
interface Quest {
  /**
   * Belongs to the chain's entry: the next quest of the chain takes over the same id.
   */
  id: string;
  cfgId: number;
  status: ClaimStatus;
  values: Counter[];
}

/** The current quest of each chain, by `chainId`. */
const quests = definePlayerData<Record<number, Quest>>('storyQuests', () => ({}));

/** These actions count only after the player has accepted the quest. */
const QUEST_ACTIONS: ReadonlySet<CondType | null | undefined> = new Set([
  CondType.killNpc,
  CondType.interact,
]);
/**
 * The conditions can be nested, so they are flattened first to find the actions at any depth.
 */
const questActionConds = (cond: Cond) => flattenCond(cond).filter(({ type }) => QUEST_ACTIONS.has(type));

/**
 * Replaces each condition that has a counter. For example, "defeat 5 wolves" becomes `always` if the counter is at
 * least 5, otherwise `never`.
 */
function withCounters(cond: Cond, values: readonly Counter[]): Cond {
  const counter = values.find(({ valueId }) => valueId === cond.valueId);
  if (counter)
    return compareNumber(counter.value, cond.op, cond.target ?? 0) ? condAlways() : { type: CondType.never };
  // A condition without a counter stays as it is and is tested against the player's current state.
  // Its parts are replaced one by one, so counted and uncounted conditions can be mixed.
  return { ...cond, conds: cond.conds?.map((part) => part && withCounters(part, values)) };
}

/**
 * Compares tiles only. Unlike `findNpcHere`, it doesn't ask whether the NPC is present at the
 * moment.
 */
const isAt = ({ profile }: Player, npcCfgId: number) =>
  resolve(NpcConfigService)
    .cfgs(npcCfgId)
    .some(({ tileId }) => tileId === profile.tileId);

/**
 * Connects the `questStatus` rules to this player's data. The conditions pass through
 * `withCounters` first, so that defeats and interactions are judged by the quest's own counters.
 */
const statusOf = (player: Player, cfgId?: number | null) =>
  questStatus(cfgId ?? 0, {
    currentQuest: (chainId) => quests(player)[chainId],
    satisfy: (cond, values = []) => satisfies(player, withCounters(cond, values as Counter[])),
    isAt: (npcCfgId) => isAt(player, npcCfgId),
  });

registerCondTest(CondType.quest, (player, { cfgId, statuses }) => {
  const status = statusOf(player, cfgId);
  // A quest without a status fails the test even if no statuses are listed. Otherwise an empty
  // list accepts any status.
  return status !== null && (!statuses?.length || statuses.includes(status));
});

/**
 * Replaces the chain's whole entry, so the counters start at zero with each change of quest or
 * status. Calling this for an active quest loses its progress.
 */
function setQuest(player: Player, { id, chainId, returnCond }: StoryQuestCfg, status: ClaimStatus) {
  const values = questActionConds(returnCond).map(({ valueId }) => ({ valueId: valueId!, value: 0 }));
  const quest = { id: quests(player)[chainId]?.id ?? world().nextId(), cfgId: id, status, values };
  quests(player)[chainId] = quest;
  return QuestPb.create(quest);
}

export function countForQuests(player: Player, type: CondType.killNpc | CondType.interact, npcCfgId: number) {
  for (const quest of Object.values(quests(player))) {
    if (quest.status !== ClaimStatus.active) continue;
    const matching = questActionConds(resolve(StoryQuestConfig).cfg(quest.cfgId).returnCond).filter(
      (cond) => cond.type === type && cond.cfgId === npcCfgId,
    );
    // The counter exists because `setQuest` created one for each action condition of the same
    // configuration.
    for (const { valueId } of matching) quest.values.find((counter) => counter.valueId === valueId)!.value++;
    // Sent once per quest, even if several of its counters have changed.
    if (matching.length) push(player, QuestProgressMessage.create({ quest: QuestPb.create(quest) }));
  }
}

const cfgOf = (cfgId?: number | null) =>
  resolve(StoryQuestConfig).tryCfg(cfgId) ?? refuse(ErrorCode.QUEST_CONFIG_NOT_FOUND);

route(QuestDataRequest, (player) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.adventure).cond);
  return QuestDataResponse.create({
    quests: Object.values(quests(player)).map((quest) => QuestPb.create(quest)),
  });
});

route(QuestAcceptRequest, (player, { cfgId }) => {
  const cfg = cfgOf(cfgId);
  if (statusOf(player, cfg.id) !== ClaimStatus.acceptable) refuse(ErrorCode.CONDITION_NOT_SATISFIED);
  // The quest is stored before the accept commands run, so they already find it active.
  const quest = setQuest(player, cfg, ClaimStatus.active);
  return QuestAcceptResponse.create({
    results: apply(player, CmdSource.QUEST_ACCEPT, cfg.acceptCmds),
    quest,
  });
});

route(QuestClaimRequest, (player, { cfgId }) => {
  const cfg = cfgOf(cfgId);
  const status = statusOf(player, cfg.id);
  if (status === ClaimStatus.claimed) refuse(ErrorCode.QUEST_IS_CLAIMED);
  // A quest that is given and taken back by the same NPC can be claimed without being accepted. It
  // has no counters then, so the plain `returnCond` is tested.
  const direct =
    status === ClaimStatus.acceptable && cfg.givenBy === cfg.returnTo && satisfies(player, cfg.returnCond);
  // The player has to be on a tile of the receiving NPC in either case. A wrong place and an unmet
  // condition get the same error.
  if ((status !== ClaimStatus.claimable && !direct) || !isAt(player, cfg.returnTo))
    refuse(ErrorCode.QUEST_IS_NOT_ACHIEVED);
  // The commands run before the quest is marked as claimed, so if they are refused, it can still
  // be claimed later.
  const results = apply(player, CmdSource.QUEST_CLAIM, cfg.returnCmds);
  return QuestClaimResponse.create({ quest: setQuest(player, cfg, ClaimStatus.claimed), results });
});

route(QuestInteractRequest, (player, { cfgId, npcId }) => {
  if (statusOf(player, cfgId) !== ClaimStatus.active) refuse(ErrorCode.QUEST_IS_NOT_ACTIVE);
  const npc = findNpcHere(player, npcId) ?? refuse(ErrorCode.MENU_NOT_FOUND);
  // The handler of this command counts the interaction for all active quests of the player, not
  // just for `cfgId`.
  return QuestInteractResponse.create({
    results: apply(player, CmdSource.MENU_INTERACT, cmdInteract(npc.id)),
  });
});

/** Abandons a quest. Its chain returns to the previous quest. */
route(QuestDeleteRequest, (player, { cfgId }) => {
  const cfg = cfgOf(cfgId);
  const quest = quests(player)[cfg.chainId];
  // Only the current quest of a chain can be abandoned; earlier ones are no longer stored.
  if (quest?.cfgId !== cfg.id) return refuse(ErrorCode.QUEST_NOT_FOUND);
  if (quest.status === ClaimStatus.claimed) refuse(ErrorCode.QUEST_IS_CLAIMED);
  // With the previous quest stored as claimed, the chain continues from there: deleting 1_001_006
  // brings back 1_001_005. The first quest has no predecessor, so its entry is removed and the
  // reply contains no quest.
  if (cfg.prevId)
    return QuestDeleteResponse.create({ quest: setQuest(player, cfgOf(cfg.prevId), ClaimStatus.claimed) });
  delete quests(player)[cfg.chainId];
  return QuestDeleteResponse.create({});
});

// Sets the quest without checking its conditions and without running its accept or return
// commands. If no status is given, it becomes active.
onCommand(CmdChangeQuestPb, (player, { cfgId, claimStatus }) =>
  CmdChangeQuestResultPb.create({
    quest: setQuest(player, cfgOf(cfgId), claimStatus ?? ClaimStatus.active),
  }),
);
