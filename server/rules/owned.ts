import type { HeroPb } from '@/hero/messages';
import type { MountPb } from '@/inventory/mount/messages';
import { CondType } from '@/proto-enums';
import { type Player, definePlayerData, world } from '../world/world';

export type Stacks = Record<number, number>;

/** The number of each item, by configuration id. */
export const items = definePlayerData<Stacks>('items', () => ({ 10005: 50, 10006: 200, 10011: 10 }));
export const gears = definePlayerData<Stacks>('gears', () => ({}));
export const trinkets = definePlayerData<Stacks>('trinkets', () => ({}));

type Hero = Partial<HeroPb> & { id: string; cfgId: number; level: number };

export const newHero = (cfgId: number): Hero => ({
  id: world().nextId(),
  cfgId,
  level: 1,
  locked: false,
  gem: 0,
  gemRefine: 0,
});

const FIRST_HEROES = [110101, 220102, 340104, 410103, 430304, 250405, 110705];

export const heroes = definePlayerData<Record<string, Hero>>('heroes', () =>
  Object.fromEntries(FIRST_HEROES.map(newHero).map((hero) => [hero.id, hero])),
);

const formerHeroes = definePlayerData<number[]>('heroCodex', () => []);

/** Configuration ids of all heroes that the player has ever owned. */
export const heroCodex = (player: Player) => [
  ...new Set([...formerHeroes(player), ...Object.values(heroes(player)).map(({ cfgId }) => cfgId)]),
];

/** Call this before a hero is removed or becomes another hero: otherwise, the old hero disappears from the codex. */
export function keepInCodex(player: Player, { cfgId }: Hero) {
  const former = formerHeroes(player);
  if (!former.includes(cfgId)) former.push(cfgId);
}

export const mounts = definePlayerData<Record<string, Partial<MountPb> & { id: string }>>(
  'mounts',
  () => ({}),
);

export interface Counter {
  type: CondType;
  value: number;
  /** Undefined if the counter never ends. */
  expiresAt?: number;
}

/** Counters of the player's actions. Each key is the `valueId` of the condition that needs the counter. */
export const counters = definePlayerData<Record<string, Counter>>('counters', () => ({}));

/** Adds the duration of the last connection to the player's play time. Call this when the connection ends. */
export function countPlayTime(player: Player) {
  const { profile } = player;
  const valueId = `${CondType.playTime}:`;
  const counter = (counters(player)[valueId] ??= { type: CondType.playTime, value: 0 });
  profile.disconnectedAt = Date.now();
  counter.value += profile.disconnectedAt - profile.connectedAt;
}
