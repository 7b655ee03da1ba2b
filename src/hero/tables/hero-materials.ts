import { FactionType } from '@/proto-enums';
import { containsFaction } from '../factions';
import type { HeroCfg } from './hero-config';

/** Heroes that a star or a fusion takes: copies of one hero, or any of a faction at a star. */
export interface HeroMaterialSpec {
  count: number;
  /** The one that becomes the result; the others are consumed. */
  keptBase: boolean;
  /** Base id and star. */
  id?: number;
  /** One faction or a group of them. */
  faction?: FactionType;
  star?: number;
}

export const sameHero = (id: number, count: number): HeroMaterialSpec => ({ count, keptBase: false, id });
export const anyHero = (faction: FactionType, star: number, count: number): HeroMaterialSpec => ({
  count,
  keptBase: false,
  faction,
  star,
});

/** Light and shadow heroes need their own kind, the others any of the basic factions. */
export const factionMaterialGroup = (faction: FactionType) =>
  faction === FactionType.light || faction === FactionType.shadow ? faction : FactionType.basic;

/** Whether a hero can serve. */
export const matchesMaterial = ({ cfg }: { cfg: HeroCfg }, { id, faction, star }: HeroMaterialSpec) =>
  id === undefined ? cfg.star === star && containsFaction(faction!, cfg.faction) : cfg.id === id;
