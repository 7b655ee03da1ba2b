/*
 * Manages a player's board of bounty quests, on which heroes are sent away for a time to earn a
 * reward. A quest is drawn at random, started with fitting heroes, and removed when its reward is
 * claimed; a refresh replaces those not yet started. No list of busy heroes is kept: they are read
 * from the quests on the board. Handlers reach the board through bounty, which restarts the daily
 * refresh count.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { addVipBonus } from '@/player/vip/vip-bonus';
import { CmdSource, CondType, ErrorCode, type FactionType, FeatureType, PrivilegeType } from '@/proto-enums';
import { speedupPrice } from '@/quests/bounty/bounty-quest';
import {
  BountyClaimRequest,
  BountyClaimResponse,
  BountyDataRequest,
  BountyDataResponse,
  BountyRefreshRequest,
  BountyRefreshResponse,
  BountyStartRequest,
  BountyStartResponse,
} from '@/quests/bounty/messages';
import { BountyConfig } from '@/quests/bounty/tables/bounty-config';
import { BountyQuestConfig } from '@/quests/bounty/tables/bounty-quests';
import { FeatureTable } from '@/rules/features/feature-table';
import { cmdCountAction } from '../../rules/action-counters';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { heroes } from '../../rules/owned';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';

interface Quest {
  id: string;
  cfgId: number;
  factions: FactionType[];
  /**
   * Ids of the heroes sent on the quest. They are busy for as long as the quest is on the board,
   * even after its time is up.
   */
  heroes: string[];
  /** 0 until the player starts the quest. */
  startAt: number;
}

const settings = () => resolve(BountyConfig).cfg;

/**
 * Draws the config by weight, then as many different factions as it asks for.
 */
function createQuest(): Quest {
  const { random } = world();
  const cfg = random.weighted(resolve(BountyQuestConfig).cfgs, ({ weight }) => weight);
  const factions: FactionType[] = [];
  while (factions.length < cfg.factionCount) {
    // Factions already drawn are taken out, so none comes up twice. The settings must therefore
    // list at least factionCount factions, or there would be nothing left to draw.
    const remaining = settings().factionWeights.filter(({ value }) => !factions.includes(value));
    factions.push(random.weighted(remaining, ({ weight }) => weight).value);
  }
  return { id: world().nextId(), cfgId: cfg.id, factions, heroes: [], startAt: 0 };
}
const createQuests = (count = settings().questCount) => Array.from({ length: count }, createQuest);

/**
 * A player's first board is filled at once and without cost. Day 0 is never today, so the first
 * access through bounty sets the date.
 */
const bountyData = definePlayerData('bounty', () => ({ day: 0, refreshTimes: 0, quests: createQuests() }));

function bounty(player: Player) {
  const own = bountyData(player);
  const day = Calendar.startOfDay(Date.now());
  // A new day only resets the refresh count; the quests stay as they are.
  if (own.day !== day) Object.assign(own, { day, refreshTimes: 0 });
  return own;
}

const isStarted = ({ startAt }: Quest) => startAt > 0;
const findQuest = (player: Player, id?: string | null) =>
  bounty(player).quests.find((quest) => quest.id === id) ?? refuse(ErrorCode.BOUNTY_QUEST_NOT_FOUND);

route(BountyDataRequest, (player) => {
  const { refreshTimes, quests } = bounty(player);
  return BountyDataResponse.create({ refreshTimes, quests });
});

route(BountyRefreshRequest, (player, { diamond }) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.bounty).cond);
  const own = bounty(player);
  const { questLimit, questCount, refreshFreeTimes, refreshDiamondCost, refreshItemCost } = settings();
  const started = own.quests.filter(isStarted);
  // Only started quests take up places, as the others are about to be replaced. The VIP level can
  // raise the limit.
  const freePlaces =
    addVipBonus(player.profile.vipLevel, PrivilegeType.bountyQuestExt, questLimit) - started.length;
  if (freePlaces < 1) refuse(ErrorCode.BOUNTY_QUEST_COUNT_LIMIT);
  const price = diamond ? refreshDiamondCost : refreshItemCost;
  // Free refreshes count too. With two free ones, counts 0 and 1 cost nothing and the third
  // refresh of the day is paid.
  const results = apply(player, CmdSource.BOUNTY_REFRESH, own.refreshTimes < refreshFreeTimes ? [] : price);
  own.refreshTimes++;
  // With a limit of 8, 6 started quests and a questCount of 5, only 2 new quests are drawn.
  const quests = createQuests(Math.min(questCount, freePlaces));
  own.quests = [...started, ...quests];
  return BountyRefreshResponse.create({ refreshTimes: own.refreshTimes, quests, results });
});

route(BountyStartRequest, (player, { id, heroIds }) => {
  const quest = findQuest(player, id);
  if (isStarted(quest)) refuse(ErrorCode.BOUNTY_QUEST_IS_STARTED);
  const cfg = resolve(BountyQuestConfig).cfg(quest.cfgId);
  // Without duplicates, since sending the same hero twice must not count as two.
  const ids = [...new Set(heroIds)];
  if (!ids.length || ids.length > cfg.heroCount) refuse(ErrorCode.BAD_REQUEST);
  // Includes quests that are finished but not claimed, so claiming is what frees their heroes.
  const busyHeroes = bounty(player).quests.flatMap((other) => other.heroes);
  if (ids.some((heroId) => busyHeroes.includes(heroId))) refuse(ErrorCode.BOUNTY_HERO_IS_UNAVAILABLE);
  const selectedCfgs = ids.map((heroId) => {
    const hero = ownEntry(heroes(player), heroId) ?? refuse(ErrorCode.HERO_NOT_FOUND);
    return resolve(HeroConfigService).cfg(hero.cfgId);
  });
  // A single hero with enough stars is sufficient for the whole group.
  if (!selectedCfgs.some(({ star }) => star >= cfg.starLimit)) refuse(ErrorCode.BOUNTY_HERO_STAR_NOT_MATCH);
  // Every faction needs its own hero, but further heroes may be of any faction.
  if (!quest.factions.every((faction) => selectedCfgs.some((hero) => hero.faction === faction)))
    refuse(ErrorCode.BOUNTY_HERO_FACTION_NOT_MATCH);
  const results = apply(player, CmdSource.BOUNTY_QUEST_START, cfg.cost);
  // Set after the cost was applied: if apply throws, the quest stays open and its heroes stay
  // free.
  Object.assign(quest, { heroes: ids, startAt: Date.now() });
  return BountyStartResponse.create({ quest, results });
});

route(BountyClaimRequest, (player, { id }) => {
  const quest = findQuest(player, id);
  if (!isStarted(quest)) refuse(ErrorCode.BOUNTY_QUEST_NOT_STARTED);
  const cfg = resolve(BountyQuestConfig).cfg(quest.cfgId);
  const timeLeft = quest.startAt + cfg.duration - Date.now();
  // Claiming early is allowed at a price based on the remaining time. A quest of 60 minutes
  // claimed after 45 is charged for 15; at 0 or less there is no charge.
  const price = timeLeft > 0 ? speedupPrice(timeLeft) : [];
  const done = cmdCountAction(CondType.bountyClaimed, 1, cfg.quality);
  // Price, reward and the count of claimed quests, which is kept by quality, go through one apply
  // call.
  const results = apply(player, CmdSource.BOUNTY_QUEST_CLAIM, price, cfg.gain, done);
  const own = bounty(player);
  // Removing the quest prevents a second claim and makes its heroes available again. Its place
  // stays empty until the next refresh.
  own.quests = own.quests.filter((other) => other !== quest);
  return BountyClaimResponse.create({ results });
});
