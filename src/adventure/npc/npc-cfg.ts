import type { AttrDelta } from '@/hero/attributes/attr-delta';
import type { NpcType } from '@/proto-enums';
import type { Cond } from '@/rules/conditions';
import type { MenuCfg } from '../map/menu-cfg';

/** One instance of an NPC on a tile. NPCs are persons, objects or monsters. */
export interface NpcCfg {
  /** The configuration id. All instances of an NPC share it. */
  id: number;
  /** The same NPC, such as a crab, can be on the map several times. Each one has its own `npcId`. */
  npcId: number;
  type: NpcType;
  tileId: number;
  /** The NPC is present while this condition is met. */
  cond: Cond;
  menus: readonly MenuCfg[];
  /** The hero that represents the NPC in a fight, or null if the NPC doesn't fight. */
  heroId: number | null;
  level: number;
  star: number;
  attrs: readonly AttrDelta[];
  icon?: string;
  /** Milliseconds until the NPC returns after a defeat. */
  respawn: number;
}

const INSTANCES = 1000;

export const toNpcId = (cfgId: number, index: number) => cfgId * INSTANCES + index;
/** Converts the id of an NPC instance to the configuration id of the NPC. */
export const npcGroupId = (npcId: number) => Math.floor(npcId / INSTANCES);

/** Returns when an NPC was last defeated, or 0. If `id` is a configuration id, all instances of the NPC count. */
export function latestKill(times: Iterable<readonly [npcId: number, time: number]>, id: number) {
  let latest = 0;
  for (const [npcId, time] of times) {
    if (npcId === id) return time;
    if (npcGroupId(npcId) === id) latest = Math.max(latest, time);
  }
  return latest;
}
