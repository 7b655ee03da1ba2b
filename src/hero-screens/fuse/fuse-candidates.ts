import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { HeroCfgFilters } from '@/hero/selection/hero-cfg-filters';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { HeroFuseConfig, type HeroFuseRow } from '@/hero/tables/hero-fuse';
import { AscendMaterialIndex } from '../materials/material-index';
import { RecipeMaterials } from '../materials/recipe-materials';

export interface FuseCandidate {
  cfg: HeroFuseRow;
  targetCfg: HeroCfg;
  /** Number of required heroes that the player can provide. */
  value: number;
}

/** Sorts fusions by the share of the required heroes that the player can provide, then by star. */
function rankFusions(heroes: readonly Hero[]): FuseCandidate[] {
  const index = new AscendMaterialIndex(heroes);
  const targets = resolve(HeroConfigService);
  const share = ({ cfg, value }: FuseCandidate) => value / cfg.materialCnt;
  return resolve(HeroFuseConfig)
    .cfgs.map((cfg) => ({
      cfg,
      targetCfg: targets.cfg(cfg.id),
      value: index.getMaterialCount(cfg.materials),
    }))
    .sort((a, b) => share(b) - share(a) || a.targetCfg.star - b.targetCfg.star || a.cfg.id - b.cfg.id);
}

export class HeroFuseCandidates {
  readonly filters = new HeroCfgFilters();
  /** All fusions, including those that the filters exclude. */
  original: readonly FuseCandidate[] = [];
  fuseCfg: HeroFuseRow | null = null;
  /** What the selected fusion requires, and the heroes that the player has chosen for it. */
  materials: RecipeMaterials | null = null;

  constructor() {
    makeFieldsObservable(this, 'original', 'fuseCfg', 'materials');
  }

  get candidates() {
    return this.original.filter(({ targetCfg }) => this.filters.accepts(targetCfg));
  }

  /**
   * Updates how many of the required heroes the player has for each fusion. The heroes that the player has chosen stay
   * selected.
   */
  recount(heroes: readonly Hero[]) {
    runInAction(() => (this.original = rankFusions(heroes)));
  }

  /** Keeps the selected fusion if the filters still include it. */
  syncRoster(heroes: readonly Hero[]) {
    runInAction(() => {
      this.recount(heroes);
      const { candidates, fuseCfg } = this;
      this.select((candidates.find(({ cfg }) => cfg.id === fuseCfg?.id) ?? candidates[0])?.cfg ?? null);
    });
  }

  select(cfg: HeroFuseRow | null) {
    runInAction(() => {
      this.fuseCfg = cfg;
      this.materials = cfg && new RecipeMaterials(cfg.materials).initialize();
    });
  }

  /** Selects the fusion that raises this hero to its next star. If it is already selected, its chosen heroes stay. */
  selectFor(heroId: string) {
    const hero = heroStore.findById(heroId);
    const cfg = hero && resolve(HeroFuseConfig).tryCfg(hero.cfgId + 1);
    if (cfg && cfg !== this.fuseCfg) this.select(cfg);
  }
}
