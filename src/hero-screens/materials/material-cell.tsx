/*
 * Shows one requirement of a recipe as a tile with a count, and lets the player choose the heroes
 * for it. The choice goes back into the requirement, and the cell reads its heroes, count, lock
 * and attention dot from there, so it holds no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { HeroRules } from '@/hero/hero-rules';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { shardIconView } from '@/hero/ui/hero-material';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { mergeClassNames } from '@/kit/class-names';
import { HeroIconTile } from '@/kit/icon-tiles';
import { metClass } from '@/rules/ui/met-class';
import { openHeroSelectDialog } from '../selection/hero-select-dialog';
import type { MaterialRequirement, RecipeMaterials } from './recipe-materials';

interface MaterialCellProps {
  recipe: RecipeMaterials;
  requirement: MaterialRequirement;
  showName?: boolean;
  className?: string;
}

/** A tap opens the selection of heroes for this requirement. */
export const MaterialCell = observer(function MaterialCell({
  recipe,
  requirement,
  showName = false,
  className,
}: MaterialCellProps) {
  const { t } = useTranslation();
  const { cfg, heroes, available, anyLocked, needsUnlockAttention } = requirement;
  // A requirement for a particular hero has a config under its id. For others nothing is found,
  // and the icon and the name are generic, the name being made from star and faction.
  const hero = resolve(HeroConfigService).tryCfg(cfg.id);
  const view = hero ?? shardIconView(cfg);
  const name = hero ? HeroRules.getName(t, hero.baseId) : t.ui.hero.hero.generic(cfg.star, cfg.faction);
  // The tile is gray while no hero is assigned. The lock is hidden for `keptBase`, because such a
  // hero isn't consumed. With a count of 3 and two available heroes, the caption shows 2 of 3 and
  // counts as not met.
  return (
    <div className={mergeClassNames('relative w-14', showName && 'rounded-md bg-night/75 pb-0.5', className)}>
      <HeroIconTile
        cfg={view}
        locked={anyLocked && !cfg.keptBase}
        className={heroes.length ? '' : 'grayscale'}
        name={toPlainText(name)}
        data-testid="hero-material"
        onClick={() =>
          openHeroSelectDialog(recipe.getSelectStore(requirement), (chosen) => {
            requirement.setHeroes(chosen);
            return true;
          })
        }
      />
      <AttentionDot value={needsUnlockAttention} />
      <div
        className={mergeClassNames(
          'text-center text-xs text-outline',
          metClass(available.length === cfg.count),
        )}
      >
        {t.tpl.fraction(available.length, cfg.count)}
      </div>
      {showName && <CellCaption label={name} quality={view.quality} />}
    </div>
  );
});
