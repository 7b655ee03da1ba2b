import {
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  writeSync,
} from 'node:fs';
import { join } from 'node:path';
import type { PlayerPb } from '@/player/messages';
import { Random } from './random';

const FILE = 'world.json';
const SAVE_DELAY_MS = 300;

/** The fields of a record as the server keeps them: plain, and none of them missing. */
export type Kept<T> = { [K in keyof T]-?: NonNullable<T[K]> };

export interface Player {
  id: string;
  userId: string;
  /** What the player's own record says. */
  profile: Kept<PlayerPb>;
  /** What each feature keeps of the player; see `playerPart`. */
  parts: Record<string, unknown>;
}

interface WorldState {
  startedAt: number;
  seed: number;
  draws: number;
  lastId: number;
  players: Record<string, Player>;
  parts: Record<string, unknown>;
}

/** Everything the server remembers, in one file that is always whole. */
export class World {
  readonly random: Random;
  private timer?: ReturnType<typeof setTimeout>;

  private constructor(
    private readonly folder: string,
    private readonly state: WorldState,
  ) {
    this.random = new Random(state);
  }

  static open(folder: string, { fresh = false, seed }: { fresh?: boolean; seed?: number } = {}) {
    const path = join(folder, FILE);
    const state: WorldState =
      !fresh && existsSync(path)
        ? (JSON.parse(readFileSync(path, 'utf8')) as WorldState)
        : {
            startedAt: Date.now() - 5 * 86_400_000,
            seed: seed ?? Math.floor(Math.random() * 2 ** 31),
            draws: 0,
            lastId: 0,
            players: {},
            parts: {},
          };
    return new World(folder, state);
  }

  get startedAt() {
    return this.state.startedAt;
  }

  get players(): Readonly<Record<string, Player>> {
    return this.state.players;
  }

  get parts() {
    return this.state.parts;
  }

  /** As long as the real ones, so that nothing takes an id for a number. */
  nextId() {
    return `1${String(++this.state.lastId + 10_000).padStart(17, '0')}`;
  }

  addPlayer(player: Player) {
    this.state.players[player.id] = player;
  }

  /** Saves soon; several changes in a row are written once. */
  changed() {
    this.timer ??= setTimeout(() => this.save(), SAVE_DELAY_MS);
  }

  /** Answers the folder. */
  save() {
    clearTimeout(this.timer);
    this.timer = undefined;
    mkdirSync(this.folder, { recursive: true });
    const path = join(this.folder, FILE);
    const file = openSync(`${path}.new`, 'w', 0o600);
    writeSync(file, JSON.stringify(this.state));
    fsyncSync(file);
    closeSync(file);
    renameSync(`${path}.new`, path);
    return this.folder;
  }
}

let current: World | undefined;

export const openWorld = (...options: Parameters<typeof World.open>) => (current = World.open(...options));

export function world(): World {
  if (!current) throw new Error('The world is not open');
  return current;
}

/**
 * What a feature keeps of every player. The feature declares it beside its handlers:
 *
 *   const tower = playerPart('tower', () => ({ stage: 0, times: 5 }));
 *   tower(player).stage++;
 */
export const playerPart =
  <T extends object>(name: string, initial: (player: Player) => T) =>
  (player: Player): T =>
    (player.parts[name] ??= initial(player)) as T;

/** What a feature keeps for all players together: guilds, chat, an auction house. */
export const worldPart =
  <T extends object>(name: string, initial: () => T) =>
  (): T =>
    (world().parts[name] ??= initial()) as T;
