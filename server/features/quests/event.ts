/*
 * Lists the running events and handles claims on them. Both paths get the player's state through
 * `currentState`, which creates, resets or advances it, and leave the details to the rules of the
 * event type. A claim's commands then go through `apply` with the source for that type, and the
 * response is built afterwards. When the module loads, it also registers the conditions of the
 * configured events for counting.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { CmdSource, ErrorCode, EventType } from '@/proto-enums';
import {
  EventClaimRequest,
  EventClaimResponse,
  EventListRequest,
  EventListResponse,
  EventPb,
} from '@/quests/event/messages';
import type { EventCfg } from '@/quests/event/tables/event-cfg';
import { EventConfig } from '@/quests/event/tables/event-config';
import { type Cmd, cmdProb } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { registerCountedConds } from '../../rules/action-counters';
import { satisfies, timeWindowOf } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { EVENT_RULES, type EventState, newEventState } from './event-rules';

const eventStates = definePlayerData<Record<number, EventState>>('events', () => ({}));

const SOURCES: Readonly<Record<EventType, CmdSource>> = {
  [EventType.beginnerSummon]: CmdSource.EVENT_BEGINNER_SUMMON,
  [EventType.checkIn]: CmdSource.EVENT_CHECK_IN,
  [EventType.dailyPaySum]: CmdSource.EVENT_DAILY_PAY_SUM,
  [EventType.dailyValuePack]: CmdSource.EVENT_DAILY_VALUE_PACK,
  [EventType.levelingFund]: CmdSource.EVENT_LEVELING_FUND,
  [EventType.monthlyPass]: CmdSource.EVENT_MONTHLY_CARD,
  [EventType.payDays]: CmdSource.EVENT_PAY_DAYS,
  [EventType.paySum]: CmdSource.EVENT_PAY_SUM,
  [EventType.playTime]: CmdSource.EVENT_PLAY_TIME,
  [EventType.sevenDayQuest]: CmdSource.EVENT_SEVEN_DAY_QUEST,
  [EventType.sevenDayValuePack]: CmdSource.EVENT_SEVEN_DAY_VALUE_PACK,
  [EventType.timedExchange]: CmdSource.EVENT_TIMED_EXCHANGE,
  [EventType.timedLeveling]: CmdSource.EVENT_TIMED_LEVELING,
  [EventType.timedPaySum]: CmdSource.EVENT_TIMED_PAY_SUM,
  [EventType.valuePack]: CmdSource.EVENT_VALUE_PACK,
  [EventType.summonScrollRefund]: CmdSource.SUMMON_SCROLL_REFUND,
  [EventType.referralRewards]: CmdSource.EVENT_REFEREE_REWARDS,
  [EventType.freeMonthlyPassTrial]: CmdSource.FREE_MONTHLY_PASS_TRIAL,
};

/**
 * The counters of these events expire at the end of the day. `payDays` also relies on that expiry
 * to tell on which day a payment was made.
 */
const DAILY_EVENTS: ReadonlySet<EventType> = new Set([
  EventType.dailyPaySum,
  EventType.dailyValuePack,
  EventType.payDays,
]);

/**
 * Event types keep their conditions in different fields, so each field is looked for by name.
 * Stages without a condition give undefined.
 */
const condsOf = (cfg: EventCfg): (Cond | undefined)[] => [
  ...('cfgs' in cfg ? cfg.cfgs.map((stage) => ('cond' in stage ? stage.cond : undefined)) : []),
  ...('packCfgs' in cfg ? cfg.packCfgs.map(({ cond }) => cond) : []),
  ...('cond' in cfg ? [cfg.cond] : []),
  ...('condRefer' in cfg ? [cfg.condRefer] : []),
];
/**
 * Returns a function, so the configuration is resolved when the counting code asks for it. Each
 * event falls into exactly one of the two groups registered below.
 */
const eventConds = (daily: boolean) => () =>
  resolve(EventConfig)
    .cfgs.filter(({ type }) => DAILY_EVENTS.has(type) === daily)
    .flatMap(condsOf);
registerCountedConds(eventConds(false));
registerCountedConds(eventConds(true), Calendar.endOfDay);

const rulesOf = <T extends EventType>(cfg: EventCfg<T>) => EVENT_RULES[cfg.type]!;

/** The progress is reset each time a recurring event starts again. */
function currentState(player: Player, cfg: EventCfg) {
  const events = eventStates(player);
  // Without a start time, 0 is used and an existing state is kept. Otherwise a state from before
  // the start is replaced: one created on day 0 is dropped once the event has started again on day
  // 20.
  const startAt = timeWindowOf(player, cfg.when).startAt ?? 0;
  if (!events[cfg.id] || events[cfg.id]!.createdAt < startAt) events[cfg.id] = newEventState();
  const state = events[cfg.id]!;
  rulesOf(cfg).updateProgress?.(player, state, cfg as never);
  return state;
}

function eventOf(player: Player, cfg: EventCfg) {
  const state = currentState(player, cfg);
  const data = rulesOf(cfg).toPb(state);
  data.type = cfg.type;
  return EventPb.create({
    cfgId: cfg.id,
    data,
    createdAt: state.createdAt,
    updatedAt: state.updatedAt,
  });
}

/** Additional campaign loot while an exchange event runs. */
export function exchangeLoot(player: Player, draws: number): Cmd[] {
  const running = resolve(EventConfig)
    .cfgsByType(EventType.timedExchange)
    .find(({ when }) => satisfies(player, when));
  // Creates one command per draw, so each draw has its own chance of 0.5. A single command would
  // give all or nothing.
  return running ? Array.from({ length: draws }, () => cmdProb(0.5, running.gain)) : [];
}

route(EventListRequest, (player) =>
  EventListResponse.create({
    events: resolve(EventConfig)
      .cfgs.filter(({ when }) => satisfies(player, when))
      .map((cfg) => eventOf(player, cfg)),
  }),
);

route(EventClaimRequest, (player, { cfgId, stageId, count }) => {
  const cfg = resolve(EventConfig).tryCfg(cfgId);
  // An event outside its time window is refused like an unknown one.
  if (!cfg || !satisfies(player, cfg.when)) return refuse(ErrorCode.EVENT_NOT_FOUND);
  const times = count ?? 1;
  // The exchange rules multiply by this number and add it to the used count, so zero, negative and
  // fractional values must stop here.
  if (!Number.isInteger(times) || times < 1) return refuse(ErrorCode.BAD_REQUEST);
  const state = currentState(player, cfg);
  const cmds = rulesOf(cfg).claim(player, state, cfg as never, stageId ?? 0, times);
  state.updatedAt = Date.now();
  const results = apply(player, SOURCES[cfg.type], cmds);
  // `eventOf` reads the state again after `apply`, so the response includes progress that the
  // commands themselves caused.
  return EventClaimResponse.create({ results, event: eventOf(player, cfg) });
});
