import { FactionType } from '@/proto-enums';
import { containsFaction } from '../factions';
import type { HeroCfg } from './hero-config';

/** Heroes that a fusion or star upgrade requires: copies of the hero `id`, or any heroes of a faction and star. */
export interface HeroMaterialSpec {
  count: number;
  /** True if the fusion upgrades this hero instead of consuming it. */
  keptBase: boolean;
  id?: number;
  /** A faction or a group of factions. */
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

export const factionMaterialGroup = (faction: FactionType) =>
  faction === FactionType.light || faction === FactionType.shadow ? faction : FactionType.basic;

export const matchesMaterial = ({ cfg }: { cfg: HeroCfg }, { id, faction, star }: HeroMaterialSpec) =>
  id === undefined ? cfg.star === star && containsFaction(faction!, cfg.faction) : cfg.id === id;
