/*
 * Lets a player claim artifact quests, activate an artifact once its quests are claimed, and then
 * raise its level and tier or reset it. The owned artifacts and the claimed quest ids are kept
 * together in one piece of player data, and the handlers edit the stored objects in place. Costs
 * and gains go through `apply`, and a cost is paid before the level or tier rises.
 */
import { CmdAddArtifactResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import {
  ArtifactActivateRequest,
  ArtifactActivateResponse,
  ArtifactClaimRequest,
  ArtifactClaimResponse,
  ArtifactDataRequest,
  ArtifactDataResponse,
  ArtifactLevelUpRequest,
  ArtifactLevelUpResponse,
  type ArtifactPb,
  ArtifactResetRequest,
  ArtifactResetResponse,
  ArtifactTierUpRequest,
  ArtifactTierUpResponse,
} from '@/hero/artifact/messages';
import {
  ArtifactLevelConfig,
  ArtifactTierConfig,
  artifactResetGain,
} from '@/hero/artifact/tables/artifact-growth';
import { ArtifactQuestConfig } from '@/hero/artifact/tables/artifact-quests';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { ClaimStatus, CmdSource, CmdType, ErrorCode } from '@/proto-enums';
import { GAME_LIMITS } from '@/rules/game-limits';
import { registerCountedConds } from '../../rules/action-counters';
import { satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Complete, type Player, definePlayerData, world } from '../../world/world';

interface Owned {
  artifacts: Complete<ArtifactPb>[];
  /** Ids of claimed quests. */
  claimed: number[];
}
export const artifacts = definePlayerData<Owned>('artifacts', () => ({ artifacts: [], claimed: [] }));

/**
 * Returns the stored object, not a copy, so callers change the player's data directly.
 */
const find = (player: Player, id?: string | null) =>
  artifacts(player).artifacts.find((artifact) => artifact.id === id) ?? refuse(ErrorCode.ARTIFACT_NOT_FOUND);

registerCountedConds(() => resolve(ArtifactQuestConfig).cfgs.map(({ cond }) => cond));

/**
 * An unclaimed quest is reported as active even when its condition is already met. Whether it can
 * be claimed is decided in the claim handler.
 */
const questOf = (player: Player, cfgId: number) => ({
  id: String(cfgId),
  cfgId,
  status: artifacts(player).claimed.includes(cfgId) ? ClaimStatus.claimed : ClaimStatus.active,
});

route(ArtifactDataRequest, (player) =>
  ArtifactDataResponse.create({
    artifacts: artifacts(player).artifacts.map((artifact) => ({ ...artifact })),
    quests: resolve(ArtifactQuestConfig).keys.map((cfgId) => questOf(player, cfgId)),
  }),
);

route(ArtifactClaimRequest, (player, { cfgId }) => {
  const cfg = resolve(ArtifactQuestConfig).tryCfg(cfgId) ?? refuse(ErrorCode.ARTIFACT_QUEST_NOT_FOUND);
  const { claimed } = artifacts(player);
  if (claimed.includes(cfg.id)) refuse(ErrorCode.ARTIFACT_QUEST_IS_CLAIMED);
  if (!satisfies(player, cfg.cond)) refuse(ErrorCode.ARTIFACT_QUEST_IS_NOT_ACHIEVED);
  // The id must be in the list before the response is built, because questOf reads the status from
  // there.
  claimed.push(cfg.id);
  const results = apply(player, CmdSource.ARTIFACT_CLAIM_QUEST, cfg.gain);
  return ArtifactClaimResponse.create({ results, quest: questOf(player, cfg.id) });
});

route(ArtifactActivateRequest, (player, { cfgId }) => {
  const cfg = resolve(ArtifactConfig).tryCfg(cfgId) ?? refuse(ErrorCode.ARTIFACT_CONFIG_NOT_FOUND);
  const owned = artifacts(player);
  if (owned.artifacts.some((artifact) => artifact.cfgId === cfg.id)) refuse(ErrorCode.ARTIFACT_IS_ACTIVATED);
  // All quests that name this artifact must be claimed, not just achieved. An artifact without
  // quests would pass, since `every` is true for an empty list.
  const quests = resolve(ArtifactQuestConfig).cfgs.filter(({ artifactId }) => artifactId === cfg.id);
  if (!quests.every(({ id }) => owned.claimed.includes(id))) refuse(ErrorCode.ARTIFACT_QUEST_IS_NOT_CLAIMED);
  // These starting values match the ones a reset restores.
  const artifact = { id: world().nextId(), cfgId: cfg.id, level: 1, tier: 0 };
  owned.artifacts.push(artifact);
  // The artifact is added directly and not through `apply`, so the command result for the client
  // is put together by hand.
  const result = CmdAddArtifactResultPb.create({ type: CmdType.addArtifact, artifact });
  const results = CmdResultsPb.create({ source: CmdSource.ARTIFACT_ACTIVATE, results: [result] });
  return ArtifactActivateResponse.create({ results });
});

route(ArtifactLevelUpRequest, (player, { id }) => {
  const artifact = find(player, id);
  if (artifact.level >= GAME_LIMITS.artifact.maxLevel) refuse(ErrorCode.ARTIFACT_LEVEL_MAX);
  // The cost is looked up by the level before the increase: going from 1 to 2 uses the entry of
  // level 1.
  const { cost } = resolve(ArtifactLevelConfig).of(artifact.cfgId, artifact.level);
  const results = apply(player, CmdSource.ARTIFACT_LEVEL_UP, cost);
  artifact.level++;
  return ArtifactLevelUpResponse.create({ results });
});

route(ArtifactTierUpRequest, (player, { id }) => {
  const artifact = find(player, id);
  if (artifact.tier >= GAME_LIMITS.artifact.maxTier) refuse(ErrorCode.ARTIFACT_TIER_MAX);
  // The entry of the current tier holds both the cost of the next tier and the artifact level it
  // requires. The first tier-up therefore reads tier 0.
  const { cost, level } = resolve(ArtifactTierConfig).of(artifact.cfgId, artifact.tier);
  if (artifact.level < level) refuse(ErrorCode.ARTIFACT_LEVEL_INSUFFICIENT);
  const results = apply(player, CmdSource.ARTIFACT_TIER_UP, cost);
  artifact.tier++;
  return ArtifactTierUpResponse.create({ results });
});

route(ArtifactResetRequest, (player, { id }) => {
  const artifact = find(player, id);
  // The gain depends on the present level and tier, so it has to be calculated before they are set
  // back.
  const results = apply(player, CmdSource.ARTIFACT_RESET, artifactResetGain(artifact));
  Object.assign(artifact, { level: 1, tier: 0 });
  return ArtifactResetResponse.create({ artifact, results });
});
