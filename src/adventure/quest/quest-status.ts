import { resolve } from '@/core/container';
import { ClaimStatus } from '@/proto-enums';
import type { CondValue } from '@/rules/condition-store';
import type { Cond } from '@/rules/conditions';
import { StoryQuestConfig } from './tables/story-quests';

/** The player's progress in quests, which the client and the server store differently. */
interface Progress {
  currentQuest(
    chainId: number,
  ): { cfgId: number; status: ClaimStatus; values: readonly CondValue[] } | undefined;
  /**
   * Whether a condition is met. The counts in `values`, such as enemies defeated since the quest began, replace the
   * player's total counts.
   */
  satisfy(cond: Cond, values?: readonly CondValue[]): boolean;
  /** Whether the player's tile is one of this NPC's tiles, even if the NPC isn't visible now. */
  isAt(npcCfgId: number): boolean;
}

/** Prevents endless recursion if a condition depends on the status of its own quest. */
const evaluating = new Set<number>();

/** Returns null if the player hasn't accepted the quest and can't accept it on the current tile. */
export function questStatus(cfgId: number, progress: Progress): ClaimStatus | null {
  const cfg = resolve(StoryQuestConfig).tryCfg(cfgId);
  if (!cfg) return null;
  const current = progress.currentQuest(cfg.chainId);
  const isCurrent = current?.cfgId === cfgId;
  if (current && (current.cfgId > cfgId || (isCurrent && current.status === ClaimStatus.claimed)))
    return ClaimStatus.claimed;
  if (isCurrent && current.status === ClaimStatus.failed) return ClaimStatus.failed;
  if (evaluating.has(cfgId)) return isCurrent ? ClaimStatus.active : null;

  evaluating.add(cfgId);
  try {
    if (isCurrent)
      return progress.satisfy(cfg.returnCond, current.values) ? ClaimStatus.claimable : ClaimStatus.active;
    const isNext = cfg.prevId
      ? current?.cfgId === cfg.prevId && current.status === ClaimStatus.claimed
      : !current;
    return isNext && progress.satisfy(cfg.acceptCond) && progress.isAt(cfg.givenBy)
      ? ClaimStatus.acceptable
      : null;
  } finally {
    evaluating.delete(cfgId);
  }
}
