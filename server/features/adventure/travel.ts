/*
 * Runs a journey of single steps: a roll counts a step, creates one random event and stores it in
 * the player's travel data, where it stays until the next roll replaces it or its battle clears
 * it. Battle requests act on that stored event, so the client doesn't name the opponent. Health
 * and energy are ratios that carry over between events, and at 0 health the character can neither
 * roll nor fight. Restores use claimed daily charges first and diamonds otherwise.
 */
import * as m from '@/adventure/travel/messages';
import { TravelConfig } from '@/adventure/travel/tables/travel-config';
import { CmdResultsPb } from '@/alias/cmd-results';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { displayWidth } from '@/core/texts';
import { DAY_MS } from '@/core/time-units';
import { travel as texts } from '@/i18n/en-US/ui/travel';
import { addVipBonus } from '@/player/vip/vip-bonus';
import {
  BattleParty,
  CmdSource,
  ErrorCode,
  FeatureType,
  LeaderboardType,
  PrivilegeType,
  Quality,
  TravelEventType,
  TravelRollStatus,
} from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { toFighterState } from '../../fight/fighter-state';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { botProgress } from '../../world/bot-progress';
import { isBot, isDeleted } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { giveLoot, giveBattleLoot } from './travel-loot';
import { type Opponent, randomOpponent, fightOpponent } from './travel-opponents';

export interface Encounter {
  encounterId: string;
  playerId: string;
  name: string;
  level: number;
  bot: boolean;
  combatPower?: number;
  step: number;
}

type Event =
  | { type: TravelEventType.flavor; flavorIndex: number; revealMs: number }
  | { type: TravelEventType.loot; gearAutoSold: boolean }
  | { type: TravelEventType.trap | TravelEventType.rest; hpDelta: number }
  | { type: TravelEventType.encounter; encounter: Encounter }
  | { type: TravelEventType.battle; battle: Opponent };

const settings = () => resolve(TravelConfig).cfg;

/**
 * `restoreLastClaimDay` is a day number as given by `today()`, so 0 means never claimed.
 * `autoSellQuality` of null means that no gear is sold for its quality.
 */
export const travel = definePlayerData('travel', () => ({
  healthRatio: 1,
  energyRatio: 1,
  step: 0,
  restoreCharges: 0,
  restoreLastClaimDay: 0,
  autoSellQuality: null as Quality | null,
  event: null as Event | null,
}));

export const stepsOf = (player: Player) =>
  isBot(player)
    ? Math.round(botProgress(player, LeaderboardType.travel, STEPS_PER_LEVEL))
    : travel(player).step;
/**
 * Declared after its use, so `stepsOf` must not run before this module has finished loading.
 */
const STEPS_PER_LEVEL = 30;

export function encounterOf(player: Player) {
  const { event } = travel(player);
  return event?.type === TravelEventType.encounter ? event.encounter : null;
}

/**
 * Rounding gives a whole day number even where a day doesn't begin at midnight UTC.
 */
const today = () => Math.round(Calendar.startOfDay(Date.now()) / DAY_MS);

/** A restore heals the character. Players can claim new restores once a day, up to `maxRestoreCharges`. */
function claimableRestores(player: Player) {
  const { restoreLastClaimDay, restoreCharges } = travel(player);
  if (restoreLastClaimDay >= today()) return 0;
  const { baseRestores, maxRestoreCharges } = settings();
  const granted = addVipBonus(player.profile.vipLevel, PrivilegeType.travelRestoreExt, baseRestores);
  // Fills up to the cap at most: with 2 granted, a cap of 5 and 4 charges left, only 1 can be
  // claimed. The outer bound gives 0 if the charges exceed the cap.
  return Math.max(0, Math.min(granted, maxRestoreCharges - restoreCharges));
}

function recordOf(player: Player) {
  // The event is left out because it has its own field in the replies that carry it. A null
  // quality is omitted instead of sent.
  const { event: _, autoSellQuality, ...own } = travel(player);
  const claimable = claimableRestores(player);
  return m.TravelPb.create({
    ...own,
    claimableRestores: claimable,
    ...(autoSellQuality !== null && { autoSellQuality }),
  });
}

function eventRecordOf(player: Player) {
  const { event } = travel(player);
  // Finds the message class for the stored event by its type tag. Without an event the result is
  // undefined.
  const type = event && m.TravelEventPb.shape.subtypes!.byTag.get(event.type);
  return type ? (type.create(event) as m.TravelEventPb) : undefined;
}

const INVENTED_TRAVELERS = [
  'Old Marten',
  'Sister Ilva',
  'Bram the Tinker',
  'Wren',
  'Captain Osk',
  'Little Fennel',
];
const FIRST_INVENTED_ID = 9001;

function createEncounter(player: Player): Encounter {
  const { random, players } = world();
  const encounterId = world().nextId();
  const others = Object.values(players).filter((other) => other !== player && !isDeleted(other));
  // About half of the encounters are with invented travelers, and all of them if the world has no
  // other player.
  if (others.length && random.chance(0.5)) {
    const other = random.pick(others);
    const { name, level, combatPower } = other.profile;
    return {
      encounterId,
      playerId: other.id,
      name,
      level,
      bot: false,
      combatPower,
      step: stepsOf(other),
    };
  }
  // One index picks both name and id, so a traveler keeps the same id: index 2 is Bram the Tinker
  // with 9003.
  const index = random.between(0, INVENTED_TRAVELERS.length - 1);
  return {
    encounterId,
    playerId: String(FIRST_INVENTED_ID + index),
    name: INVENTED_TRAVELERS[index]!,
    level: Math.max(1, player.profile.level + random.between(-3, 3)),
    bot: true,
    step: travel(player).step + random.between(1, 50),
  };
}

route(m.TravelDataRequest, (player) =>
  m.TravelDataResponse.create({ travel: recordOf(player), event: eventRecordOf(player) }),
);

/**
 * Loot is granted right here, while a health change is only described and left to the roll
 * handler. The default branch handles traps and rests, so a new weighted event type needs its own
 * case.
 */
function createEvent(player: Player): { event: Event; results?: CmdResultsPb } {
  const { random } = world();
  const { eventTypeWeights, flavorRevealMsPerStringWidth, restHpDelta, trapHpDelta } = settings();
  const type = random.weighted(eventTypeWeights, ({ weight }) => weight).value;
  switch (type) {
    case TravelEventType.flavor: {
      const flavorIndex = random.between(0, texts.flavors.length - 1);
      const revealMs = flavorRevealMsPerStringWidth * displayWidth(texts.flavors[flavorIndex]);
      return { event: { type, flavorIndex, revealMs } };
    }
    case TravelEventType.loot: {
      const { results, gearAutoSold } = giveLoot(player, travel(player).autoSellQuality);
      return {
        event: { type, gearAutoSold },
        results: CmdResultsPb.create({ source: CmdSource.TRAVEL_ROLL, results }),
      };
    }
    case TravelEventType.battle:
      return { event: { type, battle: randomOpponent(player) } };
    case TravelEventType.encounter:
      return { event: { type, encounter: createEncounter(player) } };
    default:
      return { event: { type, hpDelta: type === TravelEventType.trap ? trapHpDelta : restHpDelta } };
  }
}

route(m.TravelRollRequest, (player) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.travel).cond);
  const own = travel(player);
  if (own.healthRatio <= 0)
    return m.TravelRollResponse.create({ status: TravelRollStatus.hpBlocked, travel: recordOf(player) });
  // Counted before the event is created, because the steps of an invented traveler are based on
  // this number.
  own.step++;
  const { event, results } = createEvent(player);
  own.event = event;
  // Keeps the ratio within 0 and 1: at 0.1 a trap of -0.25 leaves 0, not -0.15.
  if ('hpDelta' in event) own.healthRatio = Math.min(1, Math.max(0, own.healthRatio + event.hpDelta));
  return m.TravelRollResponse.create({
    status: TravelRollStatus.success,
    travel: recordOf(player),
    event: eventRecordOf(player),
    results,
  });
});

route(m.TravelBattleRequest, (player) => {
  const own = travel(player);
  if (own.event?.type !== TravelEventType.battle || own.healthRatio <= 0)
    return refuse(ErrorCode.TRAVEL_BATTLE_INVALID);
  const { battle: opponent } = own.event;
  // Cleared before the fight, so one event gives at most one battle, even if it is lost.
  own.event = null;
  const battle = fightOpponent(player, own, opponent);
  // The character is the only attacker and is read as the first role. Its remaining health and
  // energy carry over to the next steps.
  Object.assign(own, toFighterState(battle.roles![0]!));
  const loot =
    battle.winner === BattleParty.ATK
      ? giveBattleLoot(player, opponent.heroId, own.autoSellQuality)
      : { results: [], gearAutoSold: false };
  return m.TravelBattleResponse.create({
    battle,
    results: CmdResultsPb.create({ source: CmdSource.TRAVEL_BATTLE, results: loot.results }),
    travel: recordOf(player),
    gearAutoSold: loot.gearAutoSold,
  });
});

route(m.TravelRestoreRequest, (player) => {
  const own = travel(player);
  // Paying comes first: if the diamonds don't suffice, the call throws, and health and charges
  // stay as they are.
  const results = apply(
    player,
    CmdSource.TRAVEL_RESTORE,
    own.restoreCharges ? [] : settings().restoreDiamondCost,
  );
  if (own.restoreCharges) own.restoreCharges--;
  Object.assign(own, { healthRatio: 1, energyRatio: 1 });
  return m.TravelRestoreResponse.create({ travel: recordOf(player), results });
});

route(m.TravelClaimRestoreRequest, (player) => {
  const claimed = claimableRestores(player);
  // Zero covers both a claim already made today and a full stock of charges.
  if (!claimed) return refuse(ErrorCode.TRAVEL_RESTORE_CHARGES_INSUFFICIENT);
  const own = travel(player);
  own.restoreCharges += claimed;
  own.restoreLastClaimDay = today();
  return m.TravelClaimRestoreResponse.create({ travel: recordOf(player) });
});

route(m.TravelSetAutoSellRequest, (player, { quality }) => {
  // A missing quality is valid and turns the setting off. `in` rejects numbers that the enum
  // doesn't have, and qualities from artifact up can't be chosen.
  if (quality != null && !(quality in Quality && quality < Quality.artifact)) refuse(ErrorCode.BAD_REQUEST);
  travel(player).autoSellQuality = quality ?? null;
  return m.TravelSetAutoSellResponse.create({ travel: recordOf(player) });
});
