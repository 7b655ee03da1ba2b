import { Calendar } from '@/core/calendar';
import { hash32 } from '@/core/seeded-random';
import { DAY_MS } from '@/core/time-units';
import type { Player } from './world';

/** How one of the server's own players fares in something, from 0 to 1: each time the same. */
const botLuck = ({ id }: Player, topic: number) => (hash32(Number(id.slice(-9)) + topic) % 1000) / 1000;

/** How far one of them has come in something, when people come about so far with each of their levels. */
export const botProgress = (player: Player, topic: number, perLevel: number) =>
  player.profile.level * perLevel * (0.6 + 0.8 * botLuck(player, topic));

/** How they fare in the week of a moment, and how much of it has passed by then. */
export function botLuckInWeek(player: Player, topic: number, at: number) {
  const week = Calendar.startOfWeek(at);
  return { luck: botLuck(player, topic + week / DAY_MS), passed: (at - week) / (7 * DAY_MS) };
}
