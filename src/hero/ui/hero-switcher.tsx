/*
 * Lets the player step through a list of heroes and shows the current one. The caller owns the
 * position: it passes a `navigation` object, and the components here only read its fields and call
 * its `prev` and `next`. The header puts the two arrow buttons on either side of the hero's name,
 * portrait and position. All three components are MobX observers, so changes to observable
 * `navigation` fields re-render the components that read them.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { MeteorShower } from '@/kit/meteor-shower';
import { QualityStyle } from '@/kit/quality-style';
import { HeroRules } from '../hero-rules';
import type { HeroCfg } from '../tables/hero-config';
import { HeroPortraitCard } from './hero-portrait-card';

/**
 * The buttons discard the results of `prev` and `next`, so these can be synchronous or
 * asynchronous.
 */
export interface HeroNavigation {
  hasPrev: boolean;
  hasNext: boolean;
  prev: () => unknown;
  next: () => unknown;
}

/**
 * Right-to-left layouts mirror the chevron, so that it still points away from the hero in the
 * middle.
 */
export const PrevHeroButton = observer(({ navigation }: { navigation: HeroNavigation }) => (
  <AsyncCircleButton
    data-fast-taps="each"
    size="sm"
    aria-label={useTranslation().t.ui.hero.previous}
    vectorIcon={ChevronLeft}
    vectorIconClassName="rtl:-scale-x-100"
    disabled={!navigation.hasPrev}
    onClick={() => void navigation.prev()}
  />
));

export const NextHeroButton = observer(({ navigation }: { navigation: HeroNavigation }) => (
  <AsyncCircleButton
    data-fast-taps="each"
    size="sm"
    aria-label={useTranslation().t.ui.hero.next}
    vectorIcon={ChevronRight}
    vectorIconClassName="rtl:-scale-x-100"
    disabled={!navigation.hasNext}
    onClick={() => void navigation.next()}
  />
));

interface HeroSwitcherHeaderProps {
  cfg: HeroCfg;
  /** `index` starts at 1. */
  navigation: HeroNavigation & { index: number; total: number };
  showIcon?: boolean;
  showName?: boolean;
  showNavButtons?: boolean;
}

/**
 * Nothing here derives `cfg` from `navigation.index`, so the caller must change both together.
 */
export const HeroSwitcherHeader = observer(function HeroSwitcherHeader({
  cfg,
  navigation,
  showIcon = true,
  showName = false,
  showNavButtons = true,
}: HeroSwitcherHeaderProps) {
  const { t } = useTranslation();
  // Rendered in exactly one of two spots: beside the name if `showName` is set, otherwise at the
  // bottom. For index 3 of 12, it reads "3/12".
  const place = (
    <span className="text-sm text-muted-foreground">
      {t.tpl.fraction(navigation.index, navigation.total)}
    </span>
  );
  return (
    <div className="flex items-center justify-between gap-2">
      {showNavButtons && <PrevHeroButton navigation={navigation} />}
      <div className="relative flex min-w-0 flex-1 flex-col items-center gap-2">
        {showName && (
          <div className="flex w-full items-baseline justify-between gap-3">
            <span
              className={mergeClassNames(
                'truncate font-display text-xl font-semibold text-outline',
                QualityStyle.text(cfg.quality),
              )}
            >
              {HeroRules.getName(t, cfg.baseId)}
            </span>
            {place}
          </div>
        )}
        {showIcon && (
          <div className="relative w-full overflow-hidden py-1">
            <MeteorShower />
            <HeroPortraitCard cfg={cfg} />
          </div>
        )}
        {!showName && place}
      </div>
      {showNavButtons && <NextHeroButton navigation={navigation} />}
    </div>
  );
});
