/*
 * Lets the player pick a target hero, fill in the materials for it and confirm the conversion. The
 * chosen target decides everything after it: its table row gives the materials and the price, and
 * the row gives a new recipe. Until there is a valid target, row and recipe are null and the
 * button stays disabled. The drawer closes after a successful conversion, or when the hero is no
 * longer in the store.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { resolve } from '@/core/container';
import type { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { HeroConvertConfig } from '@/hero/tables/hero-convert';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { GenericHeroCell } from '@/hero/ui/hero-material';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CostGainLayout } from '@/kit/cost-gain-layout';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerAside,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerTitle,
} from '@/kit/drawer';
import { HelpTip } from '@/kit/help-tip';
import { Icon } from '@/kit/icon';
import { openDialog } from '@/kit/open-dialog';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { AssetType, FactionType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { MaterialCell } from '../materials/material-cell';
import { RecipeMaterials } from '../materials/recipe-materials';
import { openHeroCfgSelectDialog } from '../selection/hero-cfg-select-dialog';

/**
 * Item 10020 is the one that the hero resource bar adds for heroes that can be converted.
 */
const RESOURCES = [AssetType.diamond, { type: AssetType.item, cfgId: 10_020 }];

interface HeroConvertDrawerProps {
  hero: Hero;
  dismiss: Dismiss;
}

/** Converts a hero into another one with the same number of stars. */
export const HeroConvertDrawer = observer(function HeroConvertDrawer({
  hero,
  dismiss,
}: HeroConvertDrawerProps) {
  const { t } = useTranslation();
  const { convert } = t.ui.hero;
  // Holds the raw choice. The rest of the component must use `target`, which is null while nothing
  // is chosen or the choice does not fit.
  const [chosen, setChosen] = useState<HeroCfg | null>(null);
  // Ignore the choice if it no longer fits `hero`, which can change when the heroes are reloaded.
  const target = chosen?.star === hero.cfg.star && chosen.id !== hero.cfgId ? chosen : null;
  // The row belongs to the target, not to the hero that is given up, so two targets can differ in
  // price and materials. `chooseTarget` offers only heroes that have a row here.
  const row = target && resolve(HeroConvertConfig).cfg(target.id);
  // The recipe must survive renders, as it holds the chosen materials. Picking a target with
  // another row replaces it and discards that choice.
  const recipe = useMemo(
    () => row && new RecipeMaterials(row.materials, [hero.id]).initialize(),
    [row, hero.id],
  );
  // Without a target there is no cost, but the missing recipe already disables the button.
  const price = new AssetList(row?.cost);
  useDismissWhen(!heroStore.findById(hero.id), dismiss);

  // For 110706 the list holds the other six-star heroes that have a conversion row. It passes
  // `target` and not `chosen`, so an outdated choice does not appear as selected.
  const chooseTarget = () =>
    openHeroCfgSelectDialog({
      cfgs: resolve(HeroConfigService).cfgs.filter(
        ({ id, star }) =>
          star === hero.cfg.star && id !== hero.cfgId && resolve(HeroConvertConfig).contains(id),
      ),
      selected: target,
      onSelect: setChosen,
    });
  // The assertions on `recipe` and `target` hold because the button that calls this is enabled
  // only with a recipe, and a recipe exists only with a target.
  const openConfirmation = () =>
    openConfirmDialog(async () => {
      const ids = recipe!.selected.map(({ id }) => id);
      const done = await HeroService.convert(hero, target!.id, ids);
      // After a failure the drawer stays open with the choice intact. The result also goes back to
      // the confirmation dialog.
      if (done) dismiss();
      return done;
    });

  // Both forms open the selection, so the player can change the target later. The plus icon lies
  // over the grey cell and ignores pointer events, so that a click on it reaches the cell.
  const result = target ? (
    <HeroIconEntry hero={{ cfg: target, level: hero.level }} onClick={chooseTarget} className="w-16" />
  ) : (
    <div className="relative w-16">
      <GenericHeroCell
        star={hero.cfg.star}
        faction={FactionType.all}
        worth={hero.cfg.worth}
        onClick={chooseTarget}
        className="grayscale"
      />
      <span className="pointer-events-none absolute inset-x-0 top-0 grid aspect-square place-items-center">
        <Icon icon="icon-plus" className="w-7" />
      </span>
    </div>
  );
  // The hero itself comes first among the costs. The material cells follow once a target is
  // chosen, so `recipe!` is never null inside them.
  return (
    <DrawerModal>
      <DrawerContent overlayEnd={<ResourceBar assets={RESOURCES} />} data-testid="hero-convert">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{convert.label}</DrawerTitle>
          </DrawerHeader>
          <DrawerAside>
            <HelpTip className="panel-surface" texts={[convert.desc]} />
          </DrawerAside>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        <CostGainLayout
          className="px-4 py-2"
          cost={[
            <HeroIconEntry key="hero" hero={hero} className="w-16" />,
            ...(recipe?.materials ?? []).map((requirement, index) => (
              <MaterialCell
                key={index}
                showName
                recipe={recipe!}
                requirement={requirement}
                className="w-16"
              />
            )),
          ]}
          gain={[result]}
        />
        <DrawerFooter>
          <DrawerActions>
            <AsyncButton disabled={!recipe?.enough || !price.enough} onClick={openConfirmation}>
              <AssetCostList assets={price.cost} />
              {convert.label}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openHeroConvertDrawer = (hero: Hero) =>
  openDialog(({ dismiss }) => <HeroConvertDrawer hero={hero} dismiss={dismiss} />);
