import { runInAction } from 'mobx';
import { CmdAddHeroResultPb } from '@/alias/cmd-results';
import { containsFaction } from '@/hero/factions';
import { HeroService } from '@/hero/hero-service';
import { codexSorter } from '@/hero/hero-sorters';
import { HeroConfigService } from '@/hero/tables/hero-config';
import type { FactionType, Quality } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { eventBus } from '@/shell/event-bus';
import { FeatureModule } from '@/shell/feature-module';
import { observed } from '@/shell/observed';
import { enterTier } from '@/shell/store-tiers';

type Chosen<T> = readonly T[] | null;
const chosen = <T>(list?: Chosen<T>): Chosen<T> => (list?.length ? list : null);

/** All heroes that can be collected, and which of them the player has ever owned. */
export class HeroCodexStore extends FeatureModule {
  cfgIds: ReadonlySet<number> = new Set();
  /** Null: any. */
  factions: Chosen<FactionType> = null;
  qualities: Chosen<Quality> = null;
  stars: Chosen<number> = null;

  constructor() {
    super({ eager: false });
    observed(this, 'cfgIds', 'factions', 'qualities', 'stars');
  }

  /** Expands the whole hero table, so nothing but the codex asks for it. */
  get candidates() {
    return resolve(HeroConfigService)
      .cfgs.filter(({ codex }) => codex)
      .sort(codexSorter);
  }

  /** Those that pass the filters. */
  get cfgs() {
    const { factions, qualities, stars } = this;
    return this.candidates.filter(
      ({ faction, quality, star }) =>
        (!factions || factions.some((filter) => containsFaction(filter, faction))) &&
        (!qualities || qualities.includes(quality)) &&
        (!stars || stars.includes(star)),
    );
  }

  protected override onInitialize() {
    return [
      eventBus.on('cmds', ({ results }) => {
        for (const result of results ?? [])
          if (result instanceof CmdAddHeroResultPb && result.hero?.cfgId) this.addCfgId(result.hero.cfgId);
      }),
    ];
  }

  protected override onFetchData() {
    return HeroService.codex();
  }

  protected override onDispose() {
    this.cfgIds = new Set();
    this.factions = this.qualities = this.stars = null;
  }

  /** Whether the player has ever owned the hero. */
  exists(cfgId: number) {
    return this.cfgIds.has(cfgId);
  }

  addCfgId(cfgId: number) {
    this.setCfgIds([...this.cfgIds, cfgId]);
  }
  setCfgIds(cfgIds: readonly number[]) {
    runInAction(() => (this.cfgIds = new Set(cfgIds)));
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
}

export const heroCodexStore = enterTier('heroCodexStore', new HeroCodexStore());
