/*
 * Lets members fight the guild's boss, claim rewards for defeated bosses and see who dealt how
 * much damage. An attack is checked and paid first, then fought, and its losses go to the shared
 * boss, which may bring on the next one. Claims look back at the damage kept for each defeated
 * level to find the player's rank. Attacks are counted per day, while claims are remembered per
 * player for good.
 */
import { BattleMetaGuildBossPb } from '@/alias/battle';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { GuildBossConfig } from '@/guild/boss/guild-boss-table';
import * as m from '@/guild/boss/messages';
import { GuildConfig } from '@/guild/tables/guild-config';
import { CmdSource, CondType, ErrorCode, GuildLogType } from '@/proto-enums';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { fightBoss } from '../battle/fight-boss';
import { bossFighters, fullHealth, rankingOf, damageBoss, sumHealth } from './boss';
import * as g from './guilds';

export const bossRecord = ({ id, boss: { level, health } }: g.Guild) => {
  // One field per slot, in slot order; empty slots are sent as 0.
  const [health0, health1, health2, health3, health4, health5] = health;
  const parts = { health0, health1, health2, health3, health4, health5 };
  return m.GuildBossPb.create({
    id: `${id}${level}`,
    guildId: id,
    cfgId: level,
    totalHealth: sumHealth(fullHealth(level)),
    ...parts,
  });
};

/**
 * The stored count is not cleared at midnight; a count from an earlier day is just read as 0.
 */
export function bossTimesToday(player: Player) {
  const { challengeTimes, challengedAt } = g.membership(player);
  return Calendar.isToday(challengedAt) ? challengeTimes : 0;
}

/** Players can claim the reward of each boss only once, even if they join another guild. */
const claimed = definePlayerData('guildBossClaims', () => ({ levels: [] as number[] }));

const claimOf = (guild: g.Guild, player: Player, level: number) =>
  m.GuildBossClaimedPb.create({
    cfgId: level,
    rank: rankingOf(guild.boss, level).findIndex(({ playerId }) => playerId === player.id) + 1,
    claimed: claimed(player).levels.includes(level),
  });

/**
 * With boss 4 active, levels 1 to 3 are defeated. The active level itself counts only at 0 health,
 * which is how the last boss stays after its defeat.
 */
const isDefeated = ({ boss }: g.Guild, level: number) =>
  level < boss.level || (level === boss.level && !sumHealth(boss.health));

export const claimsOf = (guild: g.Guild, player: Player) =>
  resolve(GuildBossConfig)
    .keys.filter((level) => isDefeated(guild, level))
    .map((level) => claimOf(guild, player, level));

route(m.GuildBossAttackRequest, (player, { cfgId }) => {
  const guild = g.ownGuild(player);
  const { level, health } = guild.boss;
  // The client names the boss it saw, so an attack sent just after another member's final hit is
  // refused and not spent on the next boss.
  if (cfgId !== level || !sumHealth(health)) refuse(ErrorCode.GUILD_BOSS_NOT_ACTIVE);
  const times = bossTimesToday(player);
  const price =
    resolve(GuildConfig).cfg.challengeCosts[times] ??
    refuse(ErrorCode.GUILD_BOSS_CHALLENGE_TIMES_INSUFFICIENT);
  // Despite its name, `claimGain` is the reward for each battle.
  const { claimGain } = resolve(GuildBossConfig).cfg(level);
  // Paying comes before the fight: if this throws, no attempt is counted and the boss is unhurt.
  const results = apply(
    player,
    CmdSource.GUILD_BOSS_ATTACK,
    price,
    claimGain,
    cmdCountAction(CondType.guildBossTimes),
  );

  const meta = BattleMetaGuildBossPb.create({ guildId: guild.id });
  const { battle, lostHealth } = fightBoss(player, meta, bossFighters(level), health);

  // Builds on today's count, so 3 battles from yesterday become 1 and not 4.
  Object.assign(g.membership(player), { challengeTimes: times + 1, challengedAt: Date.now() });
  // Uses the level read at the start, because damageBoss has already moved the boss on when it
  // returns true.
  if (damageBoss(guild.boss, player.id, lostHealth))
    g.addLog(guild, { type: GuildLogType.killBoss, cfgId: level });
  g.notifyMembers(guild);
  return m.GuildBossAttackResponse.create({ results, battle, boss: bossRecord(guild) });
});

route(m.GuildBossClaimRequest, (player, { cfgId }) => {
  const guild = g.ownGuild(player);
  const cfg = resolve(GuildBossConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GUILD_BOSS_NOT_FOUND);
  if (!isDefeated(guild, cfg.id)) refuse(ErrorCode.GUILD_BOSS_IS_NOT_DEFEATED);
  const claim = claimOf(guild, player, cfg.id);
  if (claim.claimed) refuse(ErrorCode.GUILD_BOSS_IS_CLAIMED);
  const { joinedBossId, contribution } = g.membership(player);
  // Someone who joined at a later boss pays, unless their contribution has reached the limit for
  // free claims.
  const late = joinedBossId > cfg.id && contribution < resolve(GuildConfig).cfg.freeClaimLimit;
  const { gain } = resolve(GuildBossConfig).getRankGainCfg(cfg.id, claim.rank!);
  const results = apply(player, CmdSource.GUILD_BOSS_CLAIM, late ? cfg.claimCost : [], gain);
  // Marked only once the reward is given, and before the claim is read again for the response.
  claimed(player).levels.push(cfg.id);
  return m.GuildBossClaimResponse.create({ results, claimed: claimOf(guild, player, cfg.id) });
});

route(m.GuildBossDamagesRequest, (player, { cfgId }) => {
  const { boss } = g.ownGuild(player);
  const level = cfgId ?? 0;
  return m.GuildBossDamagesResponse.create({
    damages: rankingOf(boss, level).map((line) => m.GuildBossDamagePb.create({ cfgId: level, ...line })),
  });
});
