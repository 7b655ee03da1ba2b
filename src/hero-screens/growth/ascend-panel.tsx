/*
 * Looks up the ascension step for the hero's current cfgId and offers it with its materials, its
 * price and a button that sends the request. One `RecipeMaterials` object holds the chosen heroes,
 * and the cells, the checkbox and the button share it. The panel renders nothing for a hero
 * without such a step.
 */
import { observer } from 'mobx-react-lite';
import { useId, useMemo } from 'react';
import { resolve } from '@/core/container';
import type { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import { HeroStarUpConfig } from '@/hero/tables/hero-star-up';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Checkbox } from '@/kit/checkbox';
import { mergeClassNames } from '@/kit/class-names';
import { Label } from '@/kit/label';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { MaterialCell } from '../materials/material-cell';
import { RecipeMaterials } from '../materials/recipe-materials';

/** Raises a hero with at least 6 stars to its next star. Heroes with fewer stars gain theirs by fusion. */
export const HeroAscendPanel = observer(function HeroAscendPanel({ hero }: { hero: Hero }) {
  const { t } = useTranslation();
  const id = useId();
  const step = resolve(HeroStarUpConfig).tryCfg(hero.cfgId);
  // Stands before the early return because React needs the same hooks in each render, hence the
  // empty list when there is no step. A new cfgId leads to another step and so to a fresh recipe,
  // which drops the earlier choice.
  const recipe = useMemo(() => new RecipeMaterials(step?.materials ?? [], [hero.id]), [step, hero.id]);
  // A hero with 15 stars, such as 110715, ends here.
  if (!step) return null;
  const price = new AssetList(step.cost);
  // The checkbox has no state of its own. It shows `checkedState`, and toggling it fills or clears
  // the recipe that the cells display. The button reads `recipe.selected` at the click, so it
  // sends the choice as it is then.
  return (
    <div
      className={mergeClassNames('flex flex-wrap items-center justify-around gap-3 p-3', PANEL_CLASS)}
      data-testid="hero-ascend"
    >
      <div className="flex gap-2">
        {recipe.materials.map((requirement, index) => (
          <MaterialCell key={index} recipe={recipe} requirement={requirement} />
        ))}
      </div>
      <div className="flex flex-col items-center gap-1">
        <AsyncButton
          disabled={!recipe.enough || !price.enough}
          onClick={() =>
            HeroService.ascend(
              hero,
              step.nextId,
              recipe.selected.map((material) => material.id),
            )
          }
        >
          <AssetCostList assets={price.cost} />
          {t.ui.hero.tier.ascend}
        </AsyncButton>
        <Label htmlFor={id} className="flex items-center gap-2 py-2 text-sm">
          <Checkbox
            id={id}
            checked={recipe.checkedState}
            onCheckedChange={(checked) => (checked ? recipe.autoSelect() : recipe.reset())}
          />
          {t.ui.word.autoSelect}
        </Label>
      </div>
    </div>
  );
});
