/*
 * Serves the world boss: players list the bosses, look at the damage ranking, attack, and claim a
 * reward by rank once the fight is over. Requests read the bosses through `currentBosses`, which
 * first settles fights that time has ended, so no route sees an outdated state. Attacks change the
 * shared boss, while the number of fights is stored with each player. Clients learn about changes
 * by pushes that make them load the data again: after attacks and claims, when the next boss is
 * due, and regularly while someone watches the ranking.
 */
import { BattleMetaWorldBossPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { MINUTE_MS, SECOND_MS } from '@/core/time-units';
import {
  WorldBossAttackRequest,
  WorldBossAttackResponse,
  WorldBossClaimRequest,
  WorldBossClaimResponse,
  WorldBossDamagePb,
  WorldBossDamagesRequest,
  WorldBossDamagesResponse,
  WorldBossDataRequest,
  WorldBossDataResponse,
  WorldBossKillMessage,
  WorldBossListRequest,
  WorldBossListResponse,
  WorldBossPb,
  WorldBossPlayerPb,
} from '@/modes/world-boss/messages';
import { WorldBossConfig, WorldBossSettings } from '@/modes/world-boss/tables/world-boss-config';
import { WorldBossRules, toWorldBoss } from '@/modes/world-boss/world-boss';
import { BattleParty, CmdSource, ErrorCode, FeatureType, NoticeChannel } from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { EvictUpdateMessage } from '@/social/chat/messages';
import { requireCond, satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { fightMobs } from '../battle/fight-mobs';
import { type Boss, hpOf, rankingOf, damageBoss, updateWorldBosses } from './world-bosses';

/**
 * The count belongs to the boss in `bossId`. Against any other boss it reads as 0, so a new boss
 * needs no reset for each player.
 */
const fightData = definePlayerData('worldBoss', () => ({ bossId: '', times: 0 }));
const fightsAgainst = (player: Player, boss?: Boss) =>
  boss && fightData(player).bossId === boss.id ? fightData(player).times : 0;

const everyone = () => Object.values(world().players);

/** After this push, all devices of the player load the bosses and the number of attempts again. */
const pushBossChange = (player: Player) =>
  push(player, EvictUpdateMessage.create({ type: NoticeChannel.worldBoss }));

function announceKill({ id, cfgId, killerId }: Boss) {
  const killerName = world().players[killerId]?.profile.name ?? '';
  for (const player of everyone()) {
    push(player, WorldBossKillMessage.create({ id, cfgId, killerId, killerName }));
    pushBossChange(player);
  }
}

/**
 * Passing `announceKill` here means that whichever request first notices a victory of the bots
 * also announces it.
 */
const currentBosses = () => updateWorldBosses(announceKill);
const activeBoss = () => currentBosses().find(WorldBossRules.isActive);
const findBoss = (id?: string | null) =>
  currentBosses().find((boss) => boss.id === id) ?? refuse(ErrorCode.WORLD_BOSS_NOT_FOUND);

/**
 * While the fight lasts, health and rank include the damage of bots up to now. A player without
 * damage has no rank, which later prevents a claim.
 */
function recordOf(player: Player, boss: Boss) {
  const own = rankingOf(boss).find(({ playerId }) => playerId === player.id);
  return WorldBossPb.create({
    id: boss.id,
    cfgId: boss.cfgId,
    totalHp: boss.totalHp,
    currentHp: hpOf(boss),
    spawnAt: boss.spawnAt,
    killerId: boss.killerId || undefined,
    endedAt: boss.endedAt,
    claimed: boss.claimed.includes(player.id),
    myRank: own?.rank,
    myDamage: own?.damage,
  });
}

const isUnlocked = (player: Player) =>
  satisfies(player, resolve(FeatureTable).cfg(FeatureType.worldBoss).cond);

/** Defeated bosses increase the idle rewards. */
export function idleBonusesOf(player: Player) {
  if (!isUnlocked(player)) return [];
  const bosses = currentBosses().map((boss) => toWorldBoss(recordOf(player, boss)));
  return WorldBossRules.idleBonuses(bosses, Date.now());
}

let nextBossTimer: ReturnType<typeof setTimeout> | undefined;

function announceNextBoss() {
  // The next boss appears when the newest one would have escaped, even if that one was defeated
  // earlier.
  const nextAt = WorldBossRules.escapeAt(currentBosses().at(-1)!);
  // All players share one timer. Each list request replaces it, so repeated requests don't cause
  // repeated notices.
  clearTimeout(nextBossTimer);
  // `unref` lets the process exit while the timer is still waiting.
  nextBossTimer = setTimeout(() => everyone().forEach(pushBossChange), nextAt - Date.now()).unref();
}

route(WorldBossListRequest, (player) => {
  announceNextBoss();
  const boss = activeBoss();
  return WorldBossListResponse.create({
    player: WorldBossPlayerPb.create({ bossId: boss?.id, challengeTimes: fightsAgainst(player, boss) }),
    bosses: currentBosses().map((each) => recordOf(player, each)),
  });
});

route(WorldBossDataRequest, (player, { id }) =>
  WorldBossDataResponse.create({ boss: recordOf(player, findBoss(id)) }),
);

const WATCH_MS = 10 * MINUTE_MS;
const UPDATE_INTERVAL_MS = 10 * SECOND_MS;
/** For each player id, the time until which the player receives updates about the boss. */
const watchers = new Map<string, number>();
let updateTimer: ReturnType<typeof setInterval> | undefined;

function updateWatchers() {
  const now = Date.now();
  for (const [id, until] of watchers) {
    const player = world().players[id];
    // Deleting the current entry during the loop is fine for a `Map`. When no boss is active, this
    // removes all watchers.
    if (!player || until < now || !activeBoss()) watchers.delete(id);
    else pushBossChange(player);
  }
  if (watchers.size) return;
  clearInterval(updateTimer);
  // Must be cleared, because `watch` only starts an interval when this is undefined.
  updateTimer = undefined;
}

/** Sends regular updates about the boss for ten minutes. */
function watch(player: Player) {
  // Another request for the ranking starts the ten minutes again. All watchers share one interval.
  watchers.set(player.id, Date.now() + WATCH_MS);
  updateTimer ??= setInterval(updateWatchers, UPDATE_INTERVAL_MS).unref();
}

route(WorldBossDamagesRequest, (player, { id, index }) => {
  const boss = findBoss(id);
  // The ranking of an ended boss no longer changes, so there is nothing to watch.
  if (WorldBossRules.isActive(boss)) watch(player);
  const ranking = rankingOf(boss);
  const from = Math.max(index ?? 0, 0);
  // With a page size of 20, index 20 returns ranks 21 to 40, and `more` is true if there are over
  // 40 rows.
  const to = from + resolve(WorldBossSettings).cfg.damagePageSize;
  return WorldBossDamagesResponse.create({
    damages: ranking.slice(from, to).map((row) => WorldBossDamagePb.create(row)),
    more: ranking.length > to,
  });
});

route(WorldBossAttackRequest, (player, { id }) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.worldBoss).cond);
  const boss = findBoss(id);
  // A defeated boss also has `endedAt`, so this check must come first to give the right error.
  if (boss.killerId) refuse(ErrorCode.WORLD_BOSS_ALREADY_KILLED);
  if (boss.endedAt) refuse(ErrorCode.WORLD_BOSS_ESCAPED);
  const times = fightsAgainst(player, boss);
  // The number of earlier fights selects the price of this one. Past the end of the list there is
  // no price, so the number of prices is also the limit of fights for each boss.
  const price =
    resolve(WorldBossSettings).cfg.challengeCosts[times] ??
    refuse(ErrorCode.WORLD_BOSS_CHALLENGE_TIMES_INSUFFICIENT);
  const { mob, battleGain, killGain } = resolve(WorldBossConfig).cfg(boss.cfgId);
  // The price is paid before the battle, so a player who can't afford it deals no damage.
  const results = apply(player, CmdSource.WORLD_BOSS_ATTACK, price, battleGain);
  // The player fights an immortal copy of the boss. The damage then counts for the real boss.
  const battle = fightMobs(player, BattleMetaWorldBossPb.create({ bossId: boss.cfgId }), mob);
  const team = battle.roles!.filter(({ party }) => party === BattleParty.ATK);
  const damage = team.reduce((sum, { statDmg }) => sum + (statDmg ?? 0), 0);
  // Counts at most the health that is left, and ends the fight if the damage reaches it.
  const killed = damageBoss(boss, player.id, damage);
  // Also switches the count to this boss: after fights against an earlier one, `times` is 0 and 1
  // is stored.
  Object.assign(fightData(player), { bossId: boss.id, times: times + 1 });
  if (killed) {
    // The copy can't die, so the battle itself doesn't show the victory.
    battle.winner = BattleParty.ATK;
    results.results!.push(...apply(player, CmdSource.WORLD_BOSS_ATTACK, killGain).results!);
    // This already pushes the change to everyone, so the attacker needs a separate push only if
    // the boss survives.
    announceKill(boss);
  } else pushBossChange(player);
  return WorldBossAttackResponse.create({ results, battle, boss: recordOf(player, boss) });
});

route(WorldBossClaimRequest, (player, { id }) => {
  const boss = findBoss(id);
  if (WorldBossRules.isActive(boss)) refuse(ErrorCode.WORLD_BOSS_CYCLE_NOT_ENDED);
  const record = toWorldBoss(recordOf(player, boss));
  if (record.claimed) refuse(ErrorCode.WORLD_BOSS_IS_CLAIMED);
  // Rank starts at 1, so a missing rank means that the player dealt no damage.
  if (!record.myRank) refuse(ErrorCode.WORLD_BOSS_NO_DAMAGE);
  const results = apply(player, CmdSource.WORLD_BOSS_CLAIM, WorldBossRules.rankGain(record));
  // Recorded after the reward is applied. From here on, another claim for this boss is refused.
  boss.claimed.push(player.id);
  pushBossChange(player);
  return WorldBossClaimResponse.create({ results });
});
