import { containsFaction } from '@/hero/factions';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { FactionType } from '@/proto-enums';

/** Light and shadow are exchanged only for each other, and so are the other factions. */
export const factionGroupOf = (faction: FactionType) =>
  containsFaction(FactionType.premium, faction) ? FactionType.premium : FactionType.basic;

type Kind = Pick<HeroCfg, 'star' | 'worth' | 'faction'>;

/** Whether a hero can be given away for the themed one. */
export const isExchangeable = (own: Kind, themed: Kind) =>
  own.star === themed.star &&
  own.worth === themed.worth &&
  factionGroupOf(own.faction) === factionGroupOf(themed.faction);
