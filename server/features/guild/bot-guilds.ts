/*
 * Fills a new world with guilds of bots and plays their daily turn. Each row of the table becomes
 * a guild with its own bots, a boss level that follows from its exp, and members with a starting
 * contribution. On a later call, a bot that hasn't donated today raises its own contribution and
 * the guild's exp, then hurts the boss.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { GUILD_BADGES } from '@/guild/tables/guild-badges';
import { GuildDonationConfig } from '@/guild/tables/guild-donations';
import { GuildPosition } from '@/proto-enums';
import { addBot, isBot } from '../../world/players';
import { world } from '../../world/world';
import { newBoss, damageBoss, sumHealth } from './boss';
import { type Guild, joinGuild, membersOf, membership, newGuild } from './guilds';

/** The first guild always has this id, so that tests can use it. */
export const FIRST_GUILD_ID = '100000000000000001';

type Row = readonly [
  name: string,
  members: number,
  exp: number,
  minLevel: number,
  minCp: number,
  notice: string,
];
const ROWS: readonly Row[] = [
  ['Duskwardens', 6, 620, 21, 0, 'Every lantern counts.'],
  ['Ember Court', 11, 4200, 40, 60_000, 'The fire is kept by turns. Donate daily, please.'],
  ['Pale Harbour', 5, 380, 0, 0, 'Newcomers welcome, whatever the weather.'],
  ['Ashen Oath', 15, 90, 25, 0, 'We are many, and we are full.'],
  ['Quiet Blades', 7, 1500, 30, 0, ''],
  ['Thornwatch', 4, 210, 21, 0, 'Boss first, talk later.'],
  ['Moonlit Road', 8, 2600, 0, 40_000, 'Travellers who stay.'],
  ['Iron Psalm', 3, 60, 0, 0, 'Founded last week. Come and build with us.'],
  ['Last Lantern', 6, 960, 35, 0, 'Someone always answers here.'],
  ['Ravenmere', 9, 7400, 60, 150_000, 'Three bosses a week.'],
  ['Hollow Crown', 4, 130, 21, 0, ''],
  ['Saltwind', 5, 1150, 28, 20_000, 'Slow and steady.'],
];

const EXP_PER_BOSS_LEVEL = 200;

export function createBotGuilds(): Record<string, Guild> {
  const { random } = world();
  const founded = ROWS.map(([name, members, exp, minLevel, minCp, notice], index) => {
    const guild = newGuild({
      id: index ? world().nextId() : FIRST_GUILD_ID,
      name,
      badge: GUILD_BADGES[(index * 5 + 2) % GUILD_BADGES.length]!,
      notice,
      exp,
      minLevel,
      minCp,
      boss: newBoss(1 + Math.floor(exp / EXP_PER_BOSS_LEVEL)),
    });
    for (let count = 0; count < members; count++) {
      // The lower bound is 21 even if the guild asks for less: a minimum of 0 gives the bounds 21
      // and 40, one of 60 gives 60 and 100.
      const player = addBot(random.between(Math.max(21, minLevel), 40 + minLevel));
      // The first bot leads, the second is an officer, and the rest fall back to member.
      const position = [GuildPosition.leader, GuildPosition.officer][count] ?? GuildPosition.member;
      joinGuild(guild, player, position);
      membership(player).contribution = random.between(1, 40) * 100;
    }
    return guild;
  });
  return Object.fromEntries(founded.map((guild) => [guild.id, guild]));
}

/** Once a day, each bot in the guild donates and attacks the boss. */
export function playBotDay(guild: Guild) {
  const { random } = world();
  for (const player of membersOf(guild).filter(isBot)) {
    const own = membership(player);
    // donateAt marks the whole turn as done, the attack included, so repeated calls on one day
    // change nothing more.
    if (Calendar.isToday(own.donateAt)) continue;
    own.donateAt = Date.now();
    const { gain } = random.pick(resolve(GuildDonationConfig).cfgs);
    // The donation table must list the contribution first and the guild's exp second.
    own.contribution += gain[0]!.count!;
    guild.exp += gain[1]!.exp!;
    // Bots leave the last hit to real players.
    const power = player.profile.combatPower * random.between(2, 6);
    // Half of what is left, rounded down below, can't empty a slot: 90 health and a power of 120
    // give 40, and 1 health gives 0.
    const dealt = guild.boss.health.map((left) => Math.min(left / 2, power / 3));
    if (sumHealth(dealt) > 1) damageBoss(guild.boss, player.id, dealt.map(Math.floor));
  }
}
