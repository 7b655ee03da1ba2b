/*
 * Creates player records in the world and tells bots from people by an empty `userId`. Both kinds
 * pass through `addPlayer`, which fills in the starting values; a bot overrides some of them with
 * values drawn from the world's seeded generator. A bot's connection times are calculated from the
 * clock and its id, not read from its profile.
 */
import { resolve } from '@/core/container';
import { hash32 } from '@/core/seeded-random';
import { HOUR_MS } from '@/core/time-units';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { name as words } from '@/i18n/en-US/cfg/name';
import { isName } from '@/player/name-rule';
import { PlayerConfig } from '@/player/tables/player-config';
import { PlayerLevelConfig } from '@/player/tables/player-level';
import { findUserById } from './users';
import { type Player, world } from './world';

const START_TILE = 90_003;

/** If `userId` is empty, the player is a bot. */
export function addPlayer(
  userId: string,
  profile: Pick<Player['profile'], 'name'> & Partial<Player['profile']>,
) {
  const id = world().nextId();
  // `profile` is spread last, so a value from the caller replaces the default.
  const player: Player = {
    id,
    userId,
    profile: {
      id,
      tileId: START_TILE,
      avatarId: DEFAULT_AVATAR_ID,
      exp: 0,
      level: 1,
      vipExp: 0,
      vipLevel: 0,
      gold: 100_000,
      diamond: 2000,
      crystal: 20,
      combatPower: 1200,
      heroExp: 100_000,
      guildId: '0',
      bountyPoint: 0,
      achievementPoint: 0,
      summonShard: 0,
      bagExpandTimes: 0,
      gearBagExpandTimes: 0,
      banUntil: 0,
      muteUntil: 0,
      connectedAt: 0,
      disconnectedAt: 0,
      createdAt: Date.now(),
      ...profile,
    },
    parts: {},
  };
  world().addPlayer(player);
  return player;
}

export const isNameTaken = (name: string) =>
  Object.values(world().players).some(({ profile }) => profile.name === name);

/**
 * Draws again until the name follows the rule and is free. Each retry advances the world's random
 * sequence.
 */
function randomName(): string {
  const { random } = world();
  const name = random.pick(words.prefixes) + random.pick(words.names);
  return isName(name) && !isNameTaken(name) ? name : randomName();
}

export function addBot(level: number) {
  const { random } = world();
  return addPlayer('', {
    name: randomName(),
    avatarId: random.pick(resolve(PlayerConfig).cfg.avatarIds),
    level,
    exp: resolve(PlayerLevelConfig).cfg(level).totalExp,
    combatPower: random.between(30, 50) * level * level,
  });
}

export const isBot = ({ userId }: Player) => !userId;

/**
 * `removeUser` leaves the player record in the world, so a person's missing user is the sign of
 * deletion.
 */
export const isDeleted = (player: Player) => !isBot(player) && !findUserById(player.userId);

const VISIT_EVERY = 5 * HOUR_MS;
const VISIT_LASTS = HOUR_MS;

/** Bots are online for one hour out of five. While a bot is online, its `disconnectedAt` is 0. */
export function connectionTimesOf(player: Player) {
  const { connectedAt, disconnectedAt } = player.profile;
  if (!isBot(player)) return { connectedAt, disconnectedAt };
  const now = Date.now();
  // The hash shifts each bot's cycle, so that bots don't all come online together. Ids are too
  // long for an exact number, hence the last nine digits. If `since` is two hours, the visit ended
  // an hour ago.
  const since = (now + hash32(Number(player.id.slice(-9)))) % VISIT_EVERY;
  const visitedAt = now - since;
  return { connectedAt: visitedAt, disconnectedAt: since > VISIT_LASTS ? visitedAt + VISIT_LASTS : 0 };
}
