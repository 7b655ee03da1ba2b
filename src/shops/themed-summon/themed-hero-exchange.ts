import { BASIC_FACTIONS, PREMIUM_FACTIONS } from '@/hero/factions';
import type { HeroCfg } from '@/hero/tables/hero-config';
import type { FactionType } from '@/proto-enums';

const groupOf = (faction: FactionType) =>
  [PREMIUM_FACTIONS, BASIC_FACTIONS].find((group) => group.includes(faction));

/** Light and shadow are exchanged only for each other, and so are the other factions. */
export const sharesFactionGroup = (a: FactionType, b: FactionType) => groupOf(a) === groupOf(b);

type Kind = Pick<HeroCfg, 'star' | 'worth' | 'faction'>;

/** Whether a hero can be given away for the themed one. */
export const isExchangeable = (own: Kind, themed: Kind) =>
  own.star === themed.star && own.worth === themed.worth && sharesFactionGroup(own.faction, themed.faction);
