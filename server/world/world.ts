import { join } from 'node:path';
import { DAY_MS } from '@/core/time-units';
import type { PlayerPb } from '@/player/messages';
import { readFileIfExists, writeFileAtomically } from './atomic-file';
import { Random } from './random';
import { WorldFiles } from './world-files';

const FILE = 'world.json';
const FILES = 'world-files';
const SAVE_DELAY_MS = 300;

/** A record in which no field is null or undefined. */
export type Complete<T> = { [K in keyof T]-?: NonNullable<T[K]> };

export interface Player {
  id: string;
  userId: string;
  /** The player's record as the client receives it. */
  profile: Complete<PlayerPb>;
  /** The player's data of each feature; see `definePlayerData`. */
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

export interface WorldOptions {
  /** The folder for the saved world. Without a folder, the world is kept in memory. */
  folder?: string;
  /** Creates a new world even if one is saved. */
  fresh?: boolean;
  /** Seed for the random numbers of a new world. */
  seed?: number;
}

function readWorld(path: string): WorldState | undefined {
  const text = readFileIfExists(path);
  if (!text) return undefined;
  try {
    const state = JSON.parse(text) as WorldState | null;
    if (state?.players) return state;
  } catch {}
  throw new Error(`${path} contains no valid world. Use --fresh to create a new one`);
}

/** All data of the server. It is saved in one JSON file, except for images. */
class World {
  readonly random: Random;
  private timer?: ReturnType<typeof setTimeout>;

  private constructor(
    private readonly state: WorldState,
    readonly files: WorldFiles,
    private readonly path?: string,
  ) {
    this.random = new Random(state);
  }

  static open({ folder, fresh = false, seed }: WorldOptions = {}) {
    const path = folder && join(folder, FILE);
    const files = new WorldFiles(folder && join(folder, FILES));
    const saved = path && !fresh ? readWorld(path) : undefined;
    if (saved) return new World(saved, files, path);
    if (fresh) files.clear();
    const newState = {
      startedAt: Date.now() - 5 * DAY_MS,
      seed: seed ?? Math.floor(Math.random() * 2 ** 31),
      draws: 0,
      lastId: 0,
      players: {},
      parts: {},
    };
    return new World(newState, files, path);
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

  /**
   * Ids have the same length as on the production server. They are too long for a JavaScript number, so tests fail if
   * code converts them to numbers.
   */
  nextId() {
    return `1${String(++this.state.lastId + 10_000).padStart(17, '0')}`;
  }

  addPlayer(player: Player) {
    this.state.players[player.id] = player;
  }

  /** Saves the world after a short delay. If saving fails, the next change tries again. */
  saveSoon() {
    this.timer ??= setTimeout(() => {
      try {
        this.save();
      } catch (error) {
        console.error('Saving the world failed', error);
      }
    }, SAVE_DELAY_MS);
  }

  save() {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (this.path) writeFileAtomically(this.path, JSON.stringify(this.state));
  }
}

let current: World | undefined;

export const openWorld = (options?: WorldOptions) => (current = World.open(options));

export function world(): World {
  if (!current) throw new Error('The world has not been opened');
  return current;
}

/**
 * Declares data that a feature stores for each player. For example, `tower(player).stage++` works after
 * `const tower = definePlayerData('tower', () => ({ stage: 0, times: 5 }))`.
 *
 * Saved data isn't migrated. A field that is added to `initial` later is undefined for players with older data,
 * although its type says otherwise.
 */
export const definePlayerData =
  <T extends object>(name: string, initial: (player: Player) => T) =>
  (player: Player): T =>
    (player.parts[name] ??= initial(player)) as T;

/** Like `definePlayerData`, but for data of the whole server, such as guilds or chats. */
export const defineWorldData =
  <T extends object>(name: string, initial: () => T) =>
  (): T =>
    (world().parts[name] ??= initial()) as T;
