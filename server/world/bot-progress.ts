import { Calendar } from '@/core/calendar';
import { hash32 } from '@/core/seeded-random';
import { DAY_MS } from '@/core/time-units';
import type { Player } from './world';

/** A random value from 0 to 1 that is always the same for this bot and `seed`. */
const botLuck = ({ id }: Player, seed: number) => (hash32(Number(id.slice(-9)) + seed) % 1000) / 1000;

/** Invents a bot's progress in a feature: on average, the bot's level × `perLevel`. */
export const botProgress = (player: Player, featureSeed: number, perLevel: number) =>
  player.profile.level * perLevel * (0.6 + 0.8 * botLuck(player, featureSeed));

/** Returns the bot's luck and the elapsed part of the week, both from 0 to 1. */
export function botLuckInWeek(player: Player, featureSeed: number, at: number) {
  const week = Calendar.startOfWeek(at);
  return { luck: botLuck(player, featureSeed + week / DAY_MS), passed: (at - week) / (7 * DAY_MS) };
}
