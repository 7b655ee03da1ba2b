/*
 * Draws the rounded chips that show a hero's level and stars, each as a value with its limit. The
 * level chip takes its values from the caller and looks up the limit by star, while the star chip
 * reads both numbers from the hero's configuration. Both pass their size options on to the same
 * helpers, so they look alike in either size. `HeroLevelStarChips` puts them in a row behind the
 * combat power.
 */
import { ChevronRight } from 'lucide-react';
import { resolve } from '@/core/container';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { GrowingNumber } from '@/kit/growing-number';
import { metClass } from '@/rules/ui/met-class';
import { HeroConfigService } from '../tables/hero-config';
import { HeroStarConfig } from '../tables/hero-star';
import { CombatPowerBadge } from './attr-list';
import { openHeroStarPreview, starSteps } from './star-preview';

const CHIP_CLASS = 'inline-flex items-center rounded-full bg-black/60 whitespace-nowrap';
const SIZES = { full: 'gap-1.5 px-2.5 py-0.5 text-sm', small: 'gap-0.5 px-1.5 text-xs leading-5' };

interface ChipSize {
  /** Hides the label, so that the chip fits into the corner of a portrait. */
  small?: boolean;
}

const chipClass = ({ small }: ChipSize) => mergeClassNames(CHIP_CLASS, small ? SIZES.small : SIZES.full);
/**
 * The small form hides the label only visually: screen readers still announce it.
 */
const ChipName = ({ small, children }: ChipSize & { children: string }) => (
  <span className={small ? 'sr-only' : 'text-xs text-muted-foreground'}>{children}</span>
);

interface ValueWithLimitProps {
  value: number;
  limit: number;
}

/** Green while the value is below the limit. */
function ValueWithLimit({ value, limit }: ValueWithLimitProps) {
  // Only the value goes through `GrowingNumber`. The limit is fixed text, and the color depends on
  // the final value, not on the number displayed at the moment.
  const { t } = useTranslation();
  return (
    <span className={metClass(value < limit)}>
      <GrowingNumber value={value} format={(at) => toPlainText(t.tpl.fraction(at, limit))} />
    </span>
  );
}

/**
 * The level limit belongs to the star, not to the hero, so `star` must be the hero's current one.
 */
export function HeroLevelChip({ level, star, ...size }: ChipSize & { level: number; star: number }) {
  const { t } = useTranslation();
  return (
    <span className={chipClass(size)}>
      <ChipName {...size}>{t.ui.word.level}</ChipName>
      <ValueWithLimit value={level} limit={resolve(HeroStarConfig).cfg(star).maxLevel} />
    </span>
  );
}

/** Shows the stars of a hero and how many it can reach. A tap opens a dialog with the cost of each star. */
export function HeroStarChip({ cfgId, ...size }: ChipSize & { cfgId: number }) {
  const { t } = useTranslation();
  // Each star of a hero has its own `cfgId`, so the id alone determines the current star.
  const { star, maxStar } = resolve(HeroConfigService).cfg(cfgId);
  const content = (
    <>
      <ChipName {...size}>{t.ui.hero.star.label}</ChipName>
      <ValueWithLimit value={star} limit={maxStar} />
    </>
  );
  // Without any steps the preview dialog would have no rows, so the chip is then plain text
  // instead of a button.
  if (!starSteps(cfgId).length) return <span className={chipClass(size)}>{content}</span>;
  return (
    <button type="button" className={chipClass(size)} onClick={() => openHeroStarPreview(cfgId)}>
      {content}
      <ChevronRight
        aria-hidden
        className={size.small ? 'size-3 rtl:-scale-x-100' : 'size-4 rtl:-scale-x-100'}
      />
    </button>
  );
}

interface HeroLevelStarChipsProps {
  cfgId: number;
  combatPower: number;
  level: number;
  star: number;
  className?: string;
}

/**
 * `star` only sets the level limit. The star chip gets its star from `cfgId`, so both must
 * describe the same state of the hero.
 */
export const HeroLevelStarChips = ({
  cfgId,
  combatPower,
  level,
  star,
  className,
}: HeroLevelStarChipsProps) => (
  <div className={mergeClassNames('flex flex-wrap items-center justify-center gap-2', className)}>
    <CombatPowerBadge value={combatPower} />
    <HeroLevelChip level={level} star={star} />
    <HeroStarChip cfgId={cfgId} />
  </div>
);
