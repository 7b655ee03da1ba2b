import { reaction, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { BASIC_FACTIONS } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { FactionShardExchangeConfig } from '@/hero/tables/faction-exchange';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { GenericHeroCell } from '@/hero/ui/hero-material';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { CostGainLayout } from '@/kit/cost-gain-layout';
import { EmptyState } from '@/kit/empty-state';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { openItemGainDialog } from '@/rules/ui/gain-displays';
import { HeroSelectGrid } from '../selection/hero-select-grid';

/** Null if the hero can't be replaced. */
const exchangeOf = ({ cfg }: Hero) => resolve(FactionShardExchangeConfig).cfg(cfg.faction, cfg.star);

const replaceSorter = ({ cfg: a }: Hero, { cfg: b }: Hero) =>
  b.star - a.star || a.worth - b.worth || a.id - b.id;

/** The server offers `newCfgId` as a replacement for `oldHero`. The player can accept or reject it. */
interface Offer {
  oldHero: Hero;
  newCfgId: number;
}

/** The hero that the player wants to replace, and the server's offer for it. */
export class HeroReplacement {
  readonly selection = new HeroSelectionStore()
    .setSorter(replaceSorter)
    .setMaxCount(1)
    .setFactionCandidates(BASIC_FACTIONS)
    .setCheckDisabled(isHeroLockedForUse);
  private offer: Offer | null = null;

  constructor() {
    makeFieldsObservable(this, 'offer');
  }

  get hero() {
    return this.selection.selected[0];
  }
  /**
   * The `cfgId` of the replacement that the server offers for the selected hero. Undefined without an offer, or if the
   * hero has gained a star since the offer.
   */
  get preview() {
    const { hero, offer } = this;
    return hero && offer?.oldHero === hero && offer.newCfgId % 100 === hero.cfg.star
      ? offer.newCfgId
      : undefined;
  }

  syncRoster(heroes: readonly Hero[]) {
    this.selection.setCandidates(heroes.filter(exchangeOf));
    if (!this.hero) this.selectFirst();
  }
  private selectFirst() {
    const [first] = this.selection.validCandidates;
    if (first) this.selection.select(first);
  }

  async replace(hero: Hero) {
    const newCfgId = await HeroService.replace(hero.id);
    if (newCfgId) runInAction(() => (this.offer = { oldHero: hero, newCfgId }));
  }
  async save(hero: Hero, cfgId: number) {
    // If the response was lost, the hero might have been replaced although the request has failed.
    if (!(await HeroService.replaceConfirm(hero, cfgId)) && hero.cfgId !== cfgId) return;
    this.cancel();
    // Selects another hero, so that the player doesn't replace the new one by mistake.
    this.selectFirst();
  }
  cancel() {
    runInAction(() => (this.offer = null));
  }
}

/** Returns the store of the "replace" tab, or null until the player first opens the tab. */
export function useHeroReplacement(mounted: boolean) {
  const [store, setStore] = useState<HeroReplacement | null>(null);
  if (mounted && !store) setStore(new HeroReplacement());
  useEffect(
    () =>
      store
        ? reaction(
            () => heroStore.heroes,
            (heroes) => store.syncRoster(heroes),
            { fireImmediately: true },
          )
        : undefined,
    [store],
  );
  return store;
}

interface ReplaceProps {
  store: HeroReplacement;
}

export const HeroReplacePanel = observer(function HeroReplacePanel({ store }: ReplaceProps) {
  const { t } = useTranslation();
  const { hero, preview } = store;
  const exchange = hero && exchangeOf(hero);
  if (!hero || !exchange) return null;
  const price = new AssetList(exchange.cost);
  const { faction, star, worth } = hero.cfg;
  const result = preview ? (
    <HeroIconEntry
      hero={{ cfg: resolve(HeroConfigService).cfg(preview), level: hero.level }}
      onClick={({ cfg }) => openHeroPreview(cfg.id)}
    />
  ) : (
    <GenericHeroCell
      star={star}
      faction={faction}
      worth={worth}
      onClick={() => openItemGainDialog(exchange.gain)}
    />
  );
  return (
    <div className="flex flex-col items-center gap-3" data-testid="hero-replace">
      <CostGainLayout
        cost={[<HeroIconEntry key="hero" hero={hero} className="w-20" />]}
        gain={[
          <div key="result" className="w-20">
            {result}
          </div>,
        ]}
      />
      {preview ? (
        <div className="flex gap-3">
          <Button variant="outline" onClick={() => store.cancel()}>
            {t.ui.word.cancel}
          </Button>
          <AsyncButton onClick={() => store.save(hero, preview)}>{t.ui.word.save}</AsyncButton>
        </div>
      ) : (
        <AsyncButton disabled={!price.enough} onClick={() => store.replace(hero)}>
          <AssetCostList assets={price.cost} />
          {t.ui.hero.replace.label}
        </AsyncButton>
      )}
    </div>
  );
});

export const HeroReplaceTab = observer(function HeroReplaceTab({ store: { selection } }: ReplaceProps) {
  const { t } = useTranslation();
  if (!selection.candidates.length) return <EmptyState fill message={t.ui.hero.replace.empty} />;
  return <HeroSelectGrid store={selection} unlockable autoResize />;
});
