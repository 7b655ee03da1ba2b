/*
 * Answers questions about events that several parts need: their texts, whether they are shown,
 * when they end and whether something can be claimed. `claimable` looks at a record and serves the
 * attention flag of the store, while `canClaim` looks at the configured condition of a stage and
 * guards the claim request. Nothing is stored here, so each answer reflects the state at the time
 * of the call.
 */
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { EnvConfig } from '@/core/env-config';
import { ServerClock } from '@/core/server-clock';
import type { Translator } from '@/i18n-shared';
import { ClaimStatus, EventType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import type { Cond } from '@/rules/conditions';
import { TimeCondEvaluator } from '@/rules/conditions/time-cond-evaluator';
import type { EventRecord } from './event-record';
import type { EventCfg } from './tables/event-cfg';
import { EventConfig } from './tables/event-config';

export const EventHelper = {
  getName: (t: Translator, id: number) => t.cfg.event[id]?.name ?? '',
  desc: (t: Translator, id: number) => t.cfg.event[id]?.desc ?? '',

  // Referral rewards are hidden in the web payment demo. Other types are visible.
  isVisible: ({ cfg }: EventRecord) =>
    cfg.type !== EventType.referralRewards || !EnvConfig.isWebDiamondPaymentDemo,

  /** The end of the event. A daily event ends at midnight and starts again. */
  endAt: ({ when }: EventCfg) => TimeCondEvaluator.checkTime(ServerClock.now, when).endAt,

  claimable(record: EventRecord) {
    if (!EventHelper.isVisible(record)) return false;
    // This case comes before the general one, because these events also have data but are judged
    // by their stages. The type guard gives `data` the model that has `hasExchangeableStage`.
    if (record.is(EventType.timedExchange))
      return (
        record.data.hasExchangeableStage() &&
        !attentionService.isIgnored(attentionKeys.timedExchange(record.cfgId))
      );
    if (record.data) return record.data.status === ClaimStatus.claimable;
    // Events without data have no status, so they count as claimable until their key is ignored.
    return !attentionService.isIgnored(attentionKeys.socialRewards);
  },

  getStageCond(cfg: EventCfg, stageId: number): Cond | undefined {
    // Some event types have no stages. They get an empty list, so the search returns undefined, as
    // it does for an unknown stage id.
    const stages: readonly { id: number; cond?: Cond }[] = 'cfgs' in cfg ? cfg.cfgs : [];
    return stages.find(({ id }) => id === stageId)?.cond;
  },

  /** Whether the player meets the condition of the stage. */
  canClaim(cfgId: number, stageId: number) {
    const cfg = resolve(EventConfig).tryCfg(cfgId);
    // An unknown event is refused before its condition is looked up.
    return !!cfg && conditionStore.satisfy(EventHelper.getStageCond(cfg, stageId));
  },
};
