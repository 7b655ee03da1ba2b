import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import type { ClassType, FactionType } from '@/proto-enums';
import type { AttrDelta } from './attr-delta';

/** A guild buff as the server names it. */
export interface GuildBuffLevel {
  cfgId?: number | null;
  level?: number | null;
}

/** What other features add to the attributes of heroes and of the character, traced with its source. */
interface AttrSources {
  /** Of skills that work all the time. */
  skills(skillIds: readonly number[]): readonly AttrDelta[];
  /** Of a gem level and the gem's attribute option. */
  gem(gem: number, option: number): readonly AttrDelta[];
  /** Of unidentified gear, by configuration ids. */
  gear(cfgIds: readonly number[]): readonly AttrDelta[];
  /** Of the character's own gear, by its rolls. */
  identifiedGear(gears: readonly IdentifiedGear[]): readonly AttrDelta[];
  /** Of the sets that gear belongs to, by its configuration ids. */
  gearSets(cfgIds: readonly number[]): readonly AttrDelta[];
  /** With what the trinket gives its own faction, when one is named. */
  trinket(cfgId: number, faction?: FactionType): readonly AttrDelta[];
  /** Of the given buffs for heroes of a class. */
  guildBuffs(classType: ClassType, buffs: readonly GuildBuffLevel[]): readonly AttrDelta[];
  /** Of the player's own buffs; the same list as long as they stay the same. */
  ownGuildBuffs(classType: ClassType): readonly AttrDelta[];
}

const readers: Partial<AttrSources> = {};
const NOTHING: readonly AttrDelta[] = [];

/** Each feature registers its own readers. */
export const registerAttrSources = (sources: Partial<AttrSources>) => void Object.assign(readers, sources);

/** Empty while the feature does not exist. */
export function attrsFrom<K extends keyof AttrSources>(
  source: K,
  ...args: Parameters<AttrSources[K]>
): readonly AttrDelta[] {
  const read = readers[source] as ((...args: unknown[]) => readonly AttrDelta[]) | undefined;
  return read?.(...args) ?? NOTHING;
}
