import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import type { ClassType, FactionType } from '@/proto-enums';
import type { AttrDelta } from './attr-delta';

export interface GuildBuffLevel {
  cfgId?: number | null;
  level?: number | null;
}

/** Attribute changes that other features add to heroes and to the character. */
interface AttrSources {
  /** Ignores active skills, because only passive skills change attributes. */
  skills(skillIds: readonly number[]): readonly AttrDelta[];
  /** `option` (1 to 11) selects the attributes that the gem raises. */
  gem(level: number, option: number): readonly AttrDelta[];
  gear(cfgIds: readonly number[]): readonly AttrDelta[];
  /** Attributes of the player character's gear, which are random for each piece. `gear` is for heroes. */
  identifiedGear(gears: readonly IdentifiedGear[]): readonly AttrDelta[];
  /** Bonuses for several pieces of the same gear set. */
  gearSets(cfgIds: readonly number[]): readonly AttrDelta[];
  /** Includes the trinket's faction bonus if `faction` matches. */
  trinket(cfgId: number, faction?: FactionType): readonly AttrDelta[];
  /** Bonuses from another player's guild buffs. */
  guildBuffs(classType: ClassType, buffs: readonly GuildBuffLevel[]): readonly AttrDelta[];
  /** The signed-in player's guild buffs. Must be the same array until a buff changes: heroes compare references. */
  ownGuildBuffs(classType: ClassType): readonly AttrDelta[];
}

const readers: Partial<AttrSources> = {};
const NO_DELTAS: readonly AttrDelta[] = [];

export const registerAttrSources = (sources: Partial<AttrSources>) => void Object.assign(readers, sources);

/** Returns an empty array if no feature has registered the source. */
export function attrsFrom<K extends keyof AttrSources>(
  source: K,
  ...args: Parameters<AttrSources[K]>
): readonly AttrDelta[] {
  const read = readers[source] as ((...args: unknown[]) => readonly AttrDelta[]) | undefined;
  return read?.(...args) ?? NO_DELTAS;
}
