import { containsFaction } from '@/hero/factions';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { FactionType } from '@/proto-enums';

/** Heroes can be exchanged only within a group: light and shadow, or the four other factions. */
export const factionGroupOf = (faction: FactionType) =>
  containsFaction(FactionType.premium, faction) ? FactionType.premium : FactionType.basic;

type Kind = Pick<HeroCfg, 'star' | 'worth' | 'faction'>;

export const isExchangeable = (offered: Kind, wanted: Kind) =>
  offered.star === wanted.star &&
  offered.worth === wanted.worth &&
  factionGroupOf(offered.faction) === factionGroupOf(wanted.faction);
