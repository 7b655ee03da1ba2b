import { runInAction } from 'mobx';
import { CmdAddHeroResultPb } from '@/alias/cmd-results';
import { HeroService } from '@/hero/hero-service';
import { codexSorter } from '@/hero/hero-sorters';
import { HeroCfgFilters } from '@/hero/selection/hero-cfg-filters';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { resolve } from '@/shell/container';
import { eventBus } from '@/shell/event-bus';
import { FeatureModule } from '@/shell/feature-module';
import { observed } from '@/shell/observed';
import { enterTier } from '@/shell/store-tiers';

/** All heroes that can be collected, and which of them the player has ever owned. */
export class HeroCodexStore extends FeatureModule {
  cfgIds: ReadonlySet<number> = new Set();
  /** As the player has last set them. */
  readonly filters = new HeroCfgFilters();

  constructor() {
    super({ eager: false });
    observed(this, 'cfgIds');
  }

  /** Expands the whole hero table, so nothing but the codex asks for it. */
  get candidates() {
    return resolve(HeroConfigService)
      .cfgs.filter(({ codex }) => codex)
      .sort(codexSorter);
  }

  /** Those that pass the filters. */
  get cfgs() {
    return this.candidates.filter((cfg) => this.filters.accepts(cfg));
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
    this.filters.clear();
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
}

export const heroCodexStore = enterTier('heroCodexStore', new HeroCodexStore());
