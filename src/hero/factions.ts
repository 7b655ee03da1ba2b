/*
 * Expands group values of `FactionType` into lists of factions, so that a filter can hold either a
 * group or one faction.
 */
import { FACTION_TYPE_LIST, FactionType } from '@/proto-enums';

const { undead, arcane, demon, nature, shadow, light } = FactionType;

export const BASIC_FACTIONS: readonly FactionType[] = [undead, arcane, demon, nature];
export const PREMIUM_FACTIONS: readonly FactionType[] = [shadow, light];
/** The factions of heroes. `FactionType` also contains groups of factions. */
export const ALL_FACTIONS: readonly FactionType[] = [...BASIC_FACTIONS, ...PREMIUM_FACTIONS];

const GROUPS: { readonly [faction in FactionType]?: readonly FactionType[] } = {
  [FactionType.all]: FACTION_TYPE_LIST,
  [FactionType.mixed]: ALL_FACTIONS,
  [FactionType.basic]: BASIC_FACTIONS,
  [FactionType.premium]: PREMIUM_FACTIONS,
};

/**
 * A value without an entry in `GROUPS` expands to a list of just itself: the filter `undead`
 * matches `undead` but not `arcane`.
 */
export const expandFactions = (faction: FactionType) => GROUPS[faction] ?? [faction];

export const containsFaction = (filter: FactionType, faction: FactionType) =>
  expandFactions(filter).includes(faction);
