/*
 * Plays through the game's features with one very rich player, then checks that each counted
 * condition with a `valueId`, apart from time conditions, has progressed to at least 1. Most
 * actions are sent as real requests, so the handlers do the counting, while resources, heroes and
 * a friend are written straight into the player's data. The order matters: lineups come before
 * fights, the guild is joined before donating, and the check reads the counters that all earlier
 * steps have left behind.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resolve } from '@/core/container';
import { DAY_MS } from '@/core/time-units';
import { GuildBossAttackRequest } from '@/guild/boss/messages';
import { GuildDonateRequest, GuildJoinRequest } from '@/guild/messages';
import * as hero from '@/hero/messages';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroFuseConfig } from '@/hero/tables/hero-fuse';
import { type HeroMaterialSpec, anyHero, matchesMaterial } from '@/hero/tables/hero-materials';
import { HeroStarUpConfig } from '@/hero/tables/hero-star-up';
import { GearForgeRequest } from '@/inventory/gear/messages';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { ItemUseRequest } from '@/inventory/item/messages';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { ArenaChallengeRequest, ArenaJoinRequest } from '@/modes/arena/messages';
import * as campaign from '@/modes/campaign/messages';
import { ExpeditionChallengeRequest, ExpeditionStartRequest } from '@/modes/expedition/messages';
import { TowerChallengeRequest } from '@/modes/tower/messages';
import { TreasureHuntRequest } from '@/modes/treasure/messages';
import { TrialClaimRequest } from '@/modes/trial/messages';
import {
  CompareOp,
  CondType,
  ContactType,
  Difficulty,
  LineupType,
  PaymentProvider,
  PaymentStatus,
  SummonType,
} from '@/proto-enums';
import {
  BountyClaimRequest,
  BountyDataRequest,
  type BountyDataResponse,
  BountyStartRequest,
} from '@/quests/bounty/messages';
import { DailyQuestClaimRequest } from '@/quests/daily/messages';
import { WheelSpinRequest } from '@/quests/wheel/messages';
import { PREMIUM_WHEEL } from '@/quests/wheel/tables/wheel-config';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { GeneralShopBuyRequest, GoldShopBuyRequest } from '@/shops/store/messages';
import { SummonHeroRequest } from '@/shops/summon/messages';
import {
  SummonThemedClaimRequest,
  SummonThemedDataRequest,
  type SummonThemedDataResponse,
} from '@/shops/themed-summon/messages';
import { ThemedSummonConfig } from '@/shops/themed-summon/themed-summon-config';
import { FriendshipSendRequest } from '@/social/contact/messages';
import { FIRST_GUILD_ID } from '../features/guild/bot-guilds';
import { guilds } from '../features/guild/guilds';
import { updateOrder } from '../features/shops/payment';
import { addTestPlayer, createWorldWithPlayer } from '../testing';
import type { Player } from '../world/world';
import { countedConds } from './action-counters';
import { satisfies } from './conditions';
import { gears, heroes, items, newHero } from './owned';

// Fakes `Date` but no timers, so asynchronous requests still run normally while the test controls
// the clock. The fixed start at noon makes results that depend on the day repeatable.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 0, 6, 12) }));
afterEach(() => void vi.useRealTimers());

/**
 * Bypasses the requests and commands that normally give a hero. Returns the id of the new hero,
 * not its configuration id, because requests name the heroes they consume by that id.
 */
function addHero(player: Player, cfgId: number) {
  const added = newHero(cfgId);
  heroes(player)[added.id] = added;
  return added.id;
}

/** Adds the heroes that an ascension or a fusion consumes. */
const addMaterials = (player: Player, specs: readonly HeroMaterialSpec[]) =>
  specs.flatMap((spec) => {
    // The first hero in the table that fits is enough, and it is added `count` times. Each copy
    // gets its own id, so none is named twice in a request.
    const cfg = resolve(HeroConfigService).cfgs.find((each) => matchesMaterial({ cfg: each }, spec))!;
    return Array.from({ length: spec.count }, () => addHero(player, cfg.id));
  });

test('every condition for a reward can be met by playing', async () => {
  const { player, send } = await createWorldWithPlayer('Busy');
  const { player: friend } = await addTestPlayer('Friend');
  // The balances are far above what the steps below cost, so that no step is refused for lack of
  // resources. `connectedAt` marks the start of the connection whose length counts as play time.
  Object.assign(player.profile, {
    level: 200,
    exp: 1e9,
    gold: 1e15,
    diamond: 1e9,
    crystal: 1e9,
    heroExp: 1e15,
    bagExpandTimes: 30,
    connectedAt: Date.now(),
  });
  for (const id of resolve(ItemConfigService).keys) items(player)[id] = 1e6;
  for (const { id } of resolve(GearConfig).cfgs) gears(player)[id] = 100;

  // Put strong heroes with the best gems into every lineup.
  const [pos0, pos1, pos2, pos3, pos4, pos5] = Object.values(heroes(player)).map(
    (each) => Object.assign(each, { level: 300, gem: 9 }).id,
  );
  // Every hero the player has is strengthened above, but only six fill the positions. The three
  // lineup types share them.
  const lineup = { pos0, pos1, pos2, pos3, pos4, pos5 };
  for (const type of [LineupType.attack, LineupType.arenaDefense, LineupType.expedition])
    await send(hero.LineupUpdateRequest.create({ lineup: { ...lineup, type } }));
  await send(campaign.CampaignDataRequest.create({}));
  // Moving the clock gives the player a day of play time, as long as `connectedAt` is later than
  // `disconnectedAt`. The campaign data was requested before the jump, and the claim follows after
  // it.
  vi.setSystemTime(Date.now() + DAY_MS);

  await send(campaign.CampaignChallengeRequest.create({}));
  await send(campaign.CampaignClaimRequest.create({}));
  await send(campaign.CampaignFastLootRequest.create({}));
  await send(TowerChallengeRequest.create({}));
  await send(TrialClaimRequest.create({ type: 1 }));
  await send(TreasureHuntRequest.create({}));
  await send(ExpeditionStartRequest.create({ difficulty: Difficulty.easy }));
  await send(ExpeditionChallengeRequest.create({}));
  await send(ArenaJoinRequest.create({}));
  await send(ArenaChallengeRequest.create({ index: 0 }));
  await send(GuildJoinRequest.create({ id: FIRST_GUILD_ID }));
  await send(GuildDonateRequest.create({ cfgId: 1 }));
  // The boss is named by its current level, read from the guild itself, so the request fits
  // whatever level the boss has.
  await send(GuildBossAttackRequest.create({ cfgId: guilds()[FIRST_GUILD_ID]!.boss.level }));

  // Writes the friendship directly, on this player's side only, instead of sending and accepting
  // an invitation.
  player.parts.contacts = { [friend.id]: { type: ContactType.FRIEND } };
  await send(FriendshipSendRequest.create({ playerIds: [friend.id] }));
  await send(GoldShopBuyRequest.create({ cfgId: 1, count: 1 }));
  await send(GeneralShopBuyRequest.create({ cfgId: 1018, count: 1 }));
  for (const { id } of resolve(PaymentConfig).getConfig(PaymentProvider.google).cfgs)
    updateOrder(player, { cfgId: id, status: PaymentStatus.completed });

  // Gear without a `nextId` can't be forged into anything, so it is left out.
  for (const { id } of resolve(GearConfig).cfgs.filter(({ nextId }) => nextId))
    await send(GearForgeRequest.create({ cfgId: id, count: 1 }));

  // The last two digits of an id are compared with the star: 5 selects the first recipe whose id
  // ends in 05.
  for (const star of [5, 6]) {
    const recipe = resolve(HeroFuseConfig).cfgs.find(({ id }) => id % 100 === star)!;
    await send(
      hero.HeroFuseRequest.create({ cfgId: recipe.id, ids: addMaterials(player, recipe.materials) }),
    );
  }
  // The id of a step also serves as the configuration id of the hero that ascends, so a matching
  // hero is added first, together with the materials that the step consumes.
  for (const star of [6, 8, 9]) {
    const step = resolve(HeroStarUpConfig).cfgs.find(({ id }) => id % 100 === star)!;
    const id = addHero(player, step.id);
    await send(hero.HeroAscendRequest.create({ id, ids: addMaterials(player, step.materials) }));
  }
  await send(hero.HeroDisassembleRequest.create({ ids: [addHero(player, 110_101)] }));
  // Get a hero with four stars, because the random summons below don't always include one.
  await send(ItemUseRequest.create({ cfgId: 110_404, count: 1 }));
  for (const type of [SummonType.basic10, SummonType.premium10])
    await send(SummonHeroRequest.create({ type, count1: 10 }));
  // The `themedSummon` part must exist by now, otherwise `Object.assign` would throw. The high
  // number puts the last stage within reach.
  Object.assign(player.parts.themedSummon!, { summonPremium: 1e6 });
  // The hero's `worth` selects the list of stages. The claim below uses the length of that list as
  // the id of its last stage.
  const { data } = await send<SummonThemedDataResponse>(SummonThemedDataRequest.create({}));
  const { worth } = resolve(HeroConfigService).cfg(data!.heroId!);
  // Claim the last stage, because its reward is a hero.
  await send(
    SummonThemedClaimRequest.create({ id: resolve(ThemedSummonConfig).cfg.stages.get(worth)!.length }),
  );
  for (let spins = 0; spins < 100; spins++)
    await send(WheelSpinRequest.create({ type: PREMIUM_WHEEL, multi: true }));

  // The quest wants one hero for each of its factions. `addMaterials` returns a list of ids, and
  // `[0]` takes the hero made for that faction.
  const { quests } = await send<BountyDataResponse>(BountyDataRequest.create({}));
  const [quest] = quests!;
  await send(
    BountyStartRequest.create({
      id: quest!.id,
      heroIds: quest!.factions!.map((faction) => addMaterials(player, [anyHero(faction, 6, 1)])[0]!),
    }),
  );
  await send(BountyClaimRequest.create({ id: quest!.id }));
  await send(DailyQuestClaimRequest.create({ cfgId: 10_501 }));

  // The operator and target are replaced, since this test asks whether an action is counted at
  // all, not whether a reward's full target is reached. A condition with a target of 50 passes
  // with a progress of 1.
  const missing = countedConds()
    .filter(({ type, valueId }) => valueId && type !== CondType.time)
    .filter((cond) => !satisfies(player, { ...cond, op: CompareOp.ge, target: 1 }));
  // Comparing the names instead of a number makes a failure list the counters that nothing has
  // raised.
  expect(missing.map(({ valueId }) => valueId)).toEqual([]);
});
