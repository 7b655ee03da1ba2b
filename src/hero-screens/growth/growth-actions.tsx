/*
 * Decides which ways of growth are open to a hero and shows a control for each of them. The rules
 * sit in a plain function without UI, and the component calls it at each render, so the controls
 * follow the hero's level and star. Most controls open a drawer, fusion leads to another tab, and
 * ascension appears in place as a panel.
 */
import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import type { Hero } from '@/hero/hero';
import { HeroRules } from '@/hero/hero-rules';
import { openHeroTab } from '@/hero/open-hero';
import { HeroFuseConfig } from '@/hero/tables/hero-fuse';
import { HeroStarConfig } from '@/hero/tables/hero-star';
import { HeroStarUpConfig } from '@/hero/tables/hero-star-up';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { HeroAscendPanel } from './ascend-panel';
import { openHeroConvertDrawer } from './convert-drawer';
import { openHeroLevelUpDrawer } from './level-up-drawer';
import { openHeroRevertDrawer } from './revert-drawer';

export function availableHeroActions({ cfg, level }: Pick<Hero, 'cfg' | 'level'>) {
  // The level limit depends on the star, for example 100 for a five-star hero.
  const { maxLevel } = resolve(HeroStarConfig).cfg(cfg.star);
  // `levelUp` and `fuse` exclude each other: 110705 at level 99 can level up, and at level 100 it
  // can fuse. Fusion rows are stored under the id of the result, hence 110706 for 110705, while
  // ascension rows use the current id. Ascension ignores the level, so 110706 has it at level 1.
  return {
    revert: HeroRules.canRevert({ cfg, level }),
    convert: HeroRules.canConvert({ cfg }),
    levelUp: level < maxLevel,
    fuse: level >= maxLevel && resolve(HeroFuseConfig).contains(cfg.id + 1),
    ascend: resolve(HeroStarUpConfig).contains(cfg.id),
  };
}

export const HeroGrowthActions = observer(function HeroGrowthActions({ hero }: { hero: Hero }) {
  const { t } = useTranslation();
  const growth = availableHeroActions(hero);
  // `empty:hidden` removes the row of buttons, and its gap, when no action applies, since React
  // renders nothing for `false`.
  return (
    <div className="flex flex-col gap-4" data-testid="hero-growth">
      <div className="flex flex-wrap justify-center gap-3 empty:hidden">
        {growth.revert && (
          <Button variant="outline" onClick={() => openHeroRevertDrawer(hero)}>
            {t.ui.hero.revert.label}
          </Button>
        )}
        {growth.convert && (
          <Button variant="outline" onClick={() => openHeroConvertDrawer(hero)}>
            {t.ui.hero.convert.label}
          </Button>
        )}
        {growth.levelUp && (
          <Button onClick={() => openHeroLevelUpDrawer(hero)}>
            {t.ui.hero.level.upTitle}
            <GuidedBadge value={onboardingGuide.guidedHeroUpgradeAttention(hero.id)} />
          </Button>
        )}
        {growth.fuse && <Button onClick={() => openHeroTab(hero.id, 'fuse')}>{t.ui.hero.fuse.label}</Button>}
      </div>
      {growth.ascend && <HeroAscendPanel hero={hero} />}
    </div>
  );
});
