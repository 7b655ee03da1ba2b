import { join } from 'node:path';
import { DAY_MS } from '@/core/time-units';
import type { PlayerPb } from '@/player/messages';
import { readFileIfExists, writeFileAtomically } from './atomic-file';
import { Random } from './random';
import { WorldFiles } from './world-files';

const FILE = 'world.json';
const FILES = 'world-files';
const SAVE_DELAY_MS = 300;

/** The fields of a record as the server keeps them: plain, and none of them missing. */
export type Stored<T> = { [K in keyof T]-?: NonNullable<T[K]> };

export interface Player {
  id: string;
  userId: string;
  /** What the player's own record says. */
  profile: Stored<PlayerPb>;
  /** What each feature keeps of the player; see `definePlayerData`. */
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
  /** Where the world is saved. */
  folder?: string;
  /** Begins a new one although one is saved. */
  fresh?: boolean;
  /** Decides every draw of a new world. */
  seed?: number;
}

function readWorld(path: string): WorldState | undefined {
  const text = readFileIfExists(path);
  if (!text) return undefined;
  try {
    const state = JSON.parse(text) as WorldState | null;
    if (state?.players) return state;
  } catch {}
  throw new Error(`${path} holds no world that can be read; --fresh begins a new one`);
}

/** Everything the server remembers, in one file that is always whole; pictures lie in a folder beside it. */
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

  /** Without a folder the world lasts as long as the process. */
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

  /** Ids are as long as the real ones, so that nothing takes an id for a number. */
  nextId() {
    return `1${String(++this.state.lastId + 10_000).padStart(17, '0')}`;
  }

  addPlayer(player: Player) {
    this.state.players[player.id] = player;
  }

  /** Saves soon; several changes in a row are written once. After a failure the next change tries again. */
  changed() {
    this.timer ??= setTimeout(() => {
      try {
        this.save();
      } catch (error) {
        console.error('The world was not saved', error);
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
  if (!current) throw new Error('The world is not open');
  return current;
}

/**
 * What a feature keeps of every player. The feature declares it beside its handlers:
 *
 *   const tower = definePlayerData('tower', () => ({ stage: 0, times: 5 }));
 *   tower(player).stage++;
 */
export const definePlayerData =
  <T extends object>(name: string, initial: (player: Player) => T) =>
  (player: Player): T =>
    (player.parts[name] ??= initial(player)) as T;

/** What a feature keeps for all players together: guilds, chat, an auction house. */
export const defineWorldData =
  <T extends object>(name: string, initial: () => T) =>
  (): T =>
    (world().parts[name] ??= initial()) as T;
