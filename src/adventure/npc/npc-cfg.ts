import type { AttrDelta } from '@/hero/attributes/attr-delta';
import type { NpcType } from '@/proto-enums';
import type { Cond } from '@/rules/conditions';
import type { MenuCfg } from '../map/menu-cfg';

/** One character, monster or thing on its tile. */
export interface NpcCfg {
  /** The character, of whom there may be several. */
  id: number;
  /** This one alone. */
  npcId: number;
  type: NpcType;
  tileId: number;
  /** When it is there. */
  cond: Cond;
  menus: readonly MenuCfg[];
  /** The hero as whom the character fights; null: it doesn't fight. */
  heroId: number | null;
  level: number;
  star: number;
  attrs: readonly AttrDelta[];
  icon?: string;
  /** How long it stays away once it is beaten, in milliseconds. */
  respawn: number;
}

const INSTANCES = 1000;

export const toNpcId = (cfgId: number, index: number) => cfgId * INSTANCES + index;
/** The character that an instance belongs to. */
export const npcGroupId = (npcId: number) => Math.floor(npcId / INSTANCES);

/** The last defeat of an instance, or of any instance of a character; 0 without one. */
export function latestKill(times: Iterable<readonly [npcId: number, time: number]>, id: number) {
  let latest = 0;
  for (const [npcId, time] of times) {
    if (npcId === id) return time;
    if (npcGroupId(npcId) === id) latest = Math.max(latest, time);
  }
  return latest;
}
