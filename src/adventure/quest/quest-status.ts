import { resolve } from '@/core/container';
import { ClaimStatus } from '@/proto-enums';
import type { CondValue } from '@/rules/condition-store';
import type { Cond } from '@/rules/conditions';
import { StoryQuestConfig } from './tables/story-quests';

/** What has to be known of a player. */
interface Progress {
  /** The step to which a chain has come. */
  current(
    chainId: number,
  ): { cfgId: number; status: ClaimStatus; values: readonly CondValue[] } | null | undefined;
  /** The counters go before the player's own. */
  satisfy(cond: Cond, values?: readonly CondValue[]): boolean;
  /** Whether a character has its place where the player is. */
  isAt(npcCfgId: number): boolean;
}

/** The quests whose status is just being worked out: a condition may ask for the quest that it belongs to. */
const asked = new Set<number>();

/** Null: neither taken nor offered. A quest is offered only to players who stand before its giver. */
export function questStatus(cfgId: number, progress: Progress): ClaimStatus | null {
  const cfg = resolve(StoryQuestConfig).tryCfg(cfgId);
  if (!cfg) return null;
  const current = progress.current(cfg.chainId);
  const taken = current?.cfgId === cfgId;
  if (current && (current.cfgId > cfgId || (taken && current.status === ClaimStatus.claimed)))
    return ClaimStatus.claimed;
  if (taken && current.status === ClaimStatus.failed) return ClaimStatus.failed;
  if (asked.has(cfgId)) return taken ? ClaimStatus.active : null;

  asked.add(cfgId);
  try {
    if (taken)
      return progress.satisfy(cfg.returnCond, current.values) ? ClaimStatus.claimable : ClaimStatus.active;
    const isNext = cfg.prevId
      ? current?.cfgId === cfg.prevId && current.status === ClaimStatus.claimed
      : !current;
    return isNext && progress.satisfy(cfg.acceptCond) && progress.isAt(cfg.givenBy)
      ? ClaimStatus.acceptable
      : null;
  } finally {
    asked.delete(cfgId);
  }
}
