/*
 * Holds a choice of factions, qualities and stars, and tests hero configurations against it. The
 * setters turn empty lists into null, and `accepts` relies on that. All writes go through MobX
 * actions, because the fields are observable.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { FactionType, Quality } from '@/proto-enums';
import { containsFaction } from '../factions';
import type { HeroCfg } from '../tables/hero-config';

export type Filter<T> = readonly T[] | null;
/** An empty selection means no filter. */
export const emptyToNull = <T>(list?: Filter<T>): Filter<T> => (list?.length ? list : null);

/** Null means no filter. */
export class HeroCfgFilters {
  factions: Filter<FactionType> = null;
  qualities: Filter<Quality> = null;
  stars: Filter<number> = null;

  constructor() {
    makeFieldsObservable(this, 'factions', 'qualities', 'stars');
  }

  /**
   * A hero must pass all three filters, but one matching entry per filter is enough. An empty
   * array would reject every hero, because it is truthy and matches nothing.
   */
  accepts({ faction, quality, star }: Pick<HeroCfg, 'faction' | 'quality' | 'star'>) {
    const { factions, qualities, stars } = this;
    return (
      (!factions || factions.some((filter) => containsFaction(filter, faction))) &&
      (!qualities || qualities.includes(quality)) &&
      (!stars || stars.includes(star))
    );
  }

  setFactions(factions?: Filter<FactionType>) {
    runInAction(() => (this.factions = emptyToNull(factions)));
  }
  setQualities(qualities?: Filter<Quality>) {
    runInAction(() => (this.qualities = emptyToNull(qualities)));
  }
  setStars(stars?: Filter<number>) {
    runInAction(() => (this.stars = emptyToNull(stars)));
  }
  /**
   * One action resets all three fields, so observers react once.
   */
  clear() {
    runInAction(() => (this.factions = this.qualities = this.stars = null));
  }
}
