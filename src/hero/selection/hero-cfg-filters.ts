import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import type { FactionType, Quality } from '@/proto-enums';
import { containsFaction } from '../factions';
import type { HeroCfg } from '../tables/hero-config';

export type Chosen<T> = readonly T[] | null;
/** An empty selection means no filter. */
export const chosen = <T>(list?: Chosen<T>): Chosen<T> => (list?.length ? list : null);

/** Filters heroes by faction, quality and star. Null means no filter. */
export class HeroCfgFilters {
  factions: Chosen<FactionType> = null;
  qualities: Chosen<Quality> = null;
  stars: Chosen<number> = null;

  constructor() {
    observed(this, 'factions', 'qualities', 'stars');
  }

  accepts({ faction, quality, star }: Pick<HeroCfg, 'faction' | 'quality' | 'star'>) {
    const { factions, qualities, stars } = this;
    return (
      (!factions || factions.some((filter) => containsFaction(filter, faction))) &&
      (!qualities || qualities.includes(quality)) &&
      (!stars || stars.includes(star))
    );
  }

  setFactions(factions?: Chosen<FactionType>) {
    runInAction(() => (this.factions = chosen(factions)));
  }
  setQualities(qualities?: Chosen<Quality>) {
    runInAction(() => (this.qualities = chosen(qualities)));
  }
  setStars(stars?: Chosen<number>) {
    runInAction(() => (this.stars = chosen(stars)));
  }
  clear() {
    runInAction(() => (this.factions = this.qualities = this.stars = null));
  }
}
