import { runInAction } from 'mobx';
import { CmdAddHeroResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { codexSorter } from '../hero-sorters';
import { HeroCodexRequest, HeroCodexResponse } from '../messages';
import { HeroCfgFilters } from '../selection/hero-cfg-filters';
import { HeroConfigService } from '../tables/hero-config';

/** The codex lists all heroes and marks those that the player has ever owned. */
export class HeroCodexStore extends FeatureModule {
  cfgIds: ReadonlySet<number> = new Set();
  /** Stored here, so that the filters stay set when the player leaves the page. */
  readonly filters = new HeroCfgFilters();

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'cfgIds');
  }

  /** Slow at first use: creates the configurations of all heroes. */
  get candidates() {
    return resolve(HeroConfigService)
      .cfgs.filter(({ codex }) => codex)
      .sort(codexSorter);
  }

  get cfgs() {
    return this.candidates.filter((cfg) => this.filters.accepts(cfg));
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdAddHeroResultPb && result.hero?.cfgId) this.addCfgId(result.hero.cfgId);
      }),
    ];
  }

  protected override async onFetchData() {
    const { cfgIds } = await this.sendRequest(HeroCodexRequest.create({}), HeroCodexResponse);
    if (cfgIds) this.setCfgIds(cfgIds);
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

export const heroCodexStore = registerStore('heroCodexStore', new HeroCodexStore());
