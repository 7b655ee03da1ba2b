/*
 * Runs a seasonal event in which players vote for the next hero, score points by summoning, and
 * exchange those points for stage rewards. World data holds the season's hero and the votes, and
 * player data holds counts and claims. Both move to a new season lazily: the first access after
 * the season id changes resets them, so handlers go through `season()` and `currentProgress()`
 * instead of the raw data. The current hero's worth selects the stage list, which sets both the
 * summon limit and the rewards. Handlers call `apply` before they record the summon, claim or
 * vote, so a throw in `apply` leaves the progress unrecorded.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CmdSource, CondType, ErrorCode, SummonType } from '@/proto-enums';
import { cmdAddHero } from '@/rules/commands';
import * as m from '@/shops/themed-summon/messages';
import { factionGroupOf } from '@/shops/themed-summon/themed-hero-exchange';
import { ThemedSummonConfig, themedSeasonId } from '@/shops/themed-summon/themed-summon-config';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { requireHeroPlaces, ownHero, refundOf, cmdDeleteHeroes } from '../hero/heroes';

const settings = () => resolve(ThemedSummonConfig).cfg;

type Votes = Record<number, number>;
/** Simulates votes from other servers. */
const randomVotes = (): Votes =>
  Object.fromEntries(settings().candidates.map((id) => [id, world().random.between(0, 240)]));

/**
 * A tie keeps the candidate that comes first in the settings, because a later one must have
 * strictly more votes: with 10, 12 and 12 votes the second wins. `reduce` has no start value, so
 * an empty candidate list throws.
 */
const mostVoted = (votes: Votes) =>
  settings().candidates.reduce((best, id) => ((votes[id] ?? 0) > (votes[best] ?? 0) ? id : best));

const seasonData = defineWorldData('themedSummon', () => ({ id: 0, heroId: 0, votes: randomVotes() }));

function season() {
  const current = seasonData();
  const id = themedSeasonId(Date.now());
  // The arguments are evaluated before `Object.assign` writes, so the winner comes from the votes
  // of the old season and not from the fresh ones. The initial id 0 makes the first access choose
  // a hero in the same way.
  if (current.id !== id)
    Object.assign(current, { id, heroId: mostVoted(current.votes), votes: randomVotes() });
  return current;
}

const themedData = definePlayerData('themedSummon', () => ({
  seasonId: 0,
  summonDiamond: 0,
  summonPremium: 0,
  summonSeer: 0,
  freeVote: 0,
  costVote: 0,
  freeVotedAt: 0,
  claimed: [] as number[],
}));

/**
 * Returns the player's progress in the current season. Players who claimed a reward start the next season with all
 * summon counts at 0. Other players keep their counts.
 */
function currentProgress(player: Player) {
  const own = themedData(player);
  const { id } = season();
  if (own.seasonId === id) return own;
  // This must run before the next line empties `claimed`, which is the only sign that a reward was
  // taken.
  if (own.claimed.length) Object.assign(own, { summonDiamond: 0, summonPremium: 0, summonSeer: 0 });
  return Object.assign(own, { seasonId: id, claimed: [] });
}

/**
 * The comparison with `seerUndead` relies on the numeric order of the enum: a type with a higher
 * value also counts as a seer summon. Types that match neither branch leave the progress
 * untouched.
 */
export function countThemedSummons(player: Player, type: SummonType, count: number) {
  if (type === SummonType.premium || type === SummonType.premium10)
    currentProgress(player).summonPremium += count;
  else if (type >= SummonType.seerUndead) currentProgress(player).summonSeer += count;
}

/**
 * A weighted sum. For example, counts of 3, 2 and 1 with weights of 1, 5 and 10 give 3 + 10 + 10 =
 * 23.
 */
function scoreOf(player: Player) {
  const { summonDiamond, summonPremium, summonSeer } = currentProgress(player);
  const { scoreDiamond, scorePremium, scoreSeer } = settings();
  return summonDiamond * scoreDiamond + summonPremium * scorePremium + summonSeer * scoreSeer;
}

const themedHero = () => resolve(HeroConfigService).cfg(season().heroId);
/**
 * The settings need a stage list for the worth of each hero that can win, since the callers use
 * the result without a check.
 */
const stages = () => settings().stages.get(themedHero().worth)!;

route(m.SummonThemedDataRequest, (player) =>
  m.SummonThemedDataResponse.create({
    data: m.SummonThemedPb.create({ ...currentProgress(player), heroId: season().heroId }),
  }),
);

route(m.SummonThemedHeroRequest, (player) => {
  requireHeroPlaces(player, 1);
  // The last stage is taken as the one with the highest score, so the stages must be in ascending
  // order. The check precedes the summon, which may therefore carry the score past that limit.
  if (scoreOf(player) >= stages().at(-1)!.score) refuse(ErrorCode.SUMMON_THEMED_POINTS_IS_FULL);
  const { summonCost, summonGain } = settings();
  const source = CmdSource.SUMMON_THEMED_HERO;
  const results = apply(
    player,
    source,
    summonCost,
    summonGain,
    cmdCountAction(CondType.heroSummon, 1, source),
  );
  currentProgress(player).summonDiamond++;
  return m.SummonThemedHeroResponse.create({ results });
});

/**
 * The offered hero need not be the themed hero itself, but it must have the same worth and star
 * and belong to the same faction group.
 */
function requireExchangeHero(player: Player, heroId?: string | null) {
  const hero = ownHero(player, heroId, 'available');
  const own = resolve(HeroConfigService).cfg(hero.cfgId);
  const themed = themedHero();
  if (own.worth !== themed.worth || own.star !== themed.star)
    refuse(ErrorCode.SUMMON_THEMED_HERO_WORTH_NOT_MATCH);
  if (factionGroupOf(own.faction) !== factionGroupOf(themed.faction))
    refuse(ErrorCode.SUMMON_THEMED_HERO_FACTION_NOT_MATCH);
  return hero;
}

route(m.SummonThemedClaimRequest, (player, { id, heroId }) => {
  const stage = stages().find((each) => each.id === id) ?? refuse(ErrorCode.SUMMON_THEMED_STAGE_NOT_FOUND);
  const { claimed } = currentProgress(player);
  if (claimed.includes(stage.id)) refuse(ErrorCode.SUMMON_THEMED_STAGE_CLAIMED);
  if (scoreOf(player) < stage.score) refuse(ErrorCode.SUMMON_THEMED_STAGE_NOT_ACHIEVED);
  const exchanged = stage.exchange.length ? [requireExchangeHero(player, heroId)] : [];
  // A stage without a gain pays out the themed hero, which needs a place. A hero given in exchange
  // frees one, so the number needed is then 1 - 1 = 0.
  if (!stage.gain.length) requireHeroPlaces(player, 1 - exchanged.length);
  const results = apply(
    player,
    CmdSource.SUMMON_THEMED_CLAIM,
    stage.exchange,
    exchanged.length ? [cmdDeleteHeroes(exchanged), ...refundOf(exchanged)] : [],
    stage.gain.length
      ? stage.gain
      : [
          cmdAddHero(season().heroId),
          ...cmdCountAction(CondType.heroSummon, 1, CmdSource.SUMMON_THEMED_CLAIM),
        ],
  );
  claimed.push(stage.id);
  return m.SummonThemedClaimResponse.create({ results });
});

route(m.SummonThemedVotesRequest, () => m.SummonThemedVotesResponse.create({ votes: season().votes }));

route(m.SummonThemedVoteRequest, (player, { heroId }) => {
  const { votes } = season();
  if (heroId == null || !settings().candidates.includes(heroId)) return refuse(ErrorCode.BAD_REQUEST);
  const own = currentProgress(player);
  const { voteCost, voteCostCore, voteFreeScore } = settings();
  // Only a free vote updates `freeVotedAt`, so a paid vote never delays the next free one. The
  // initial 0 makes the first vote free.
  const free = !Calendar.isToday(own.freeVotedAt);
  const results = apply(player, CmdSource.SUMMON_THEMED_VOTE, free ? [] : voteCost);
  if (free) own.freeVotedAt = Date.now();
  own[free ? 'freeVote' : 'costVote']++;
  // Heroes that were added during this season have no votes yet.
  votes[heroId] = (votes[heroId] ?? 0) + (free ? voteFreeScore : voteCostCore);
  return m.SummonThemedVoteResponse.create({ results, votes });
});
