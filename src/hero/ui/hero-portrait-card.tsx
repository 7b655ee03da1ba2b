import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Flare } from '@/kit/flare';
import { pressProps } from '@/kit/press-props';
import { QualityStyle } from '@/kit/quality-style';
import { QualityIconTile, StarRow } from '@/kit/tiles';
import type { Quality } from '@/proto-enums';
import { HeroRules } from '../hero-rules';
import type { HeroCfg } from '../tables/hero-config';
import { CombatPowerBadge } from './attr-list';
import { openFactionCounterDialog } from './faction-counter';
import { ClassLabel, FactionLabel } from './hero-labels';
import { HeroLevelChip, HeroStarChip } from './level-star-chips';
import { RarityBadge } from './rarity';

interface GlowingPortraitProps {
  icon: string;
  quality?: Quality;
  onClick?: () => void;
  /** Describes the action of a tap for screen readers. */
  label?: string;
  className?: string;
  children?: ReactNode;
}

export const GlowingPortrait = ({
  icon,
  quality,
  onClick,
  label,
  className,
  children,
}: GlowingPortraitProps) => (
  <div className={mergeClassNames('relative w-48 max-w-full shrink-0', className)}>
    <span
      aria-hidden
      className={mergeClassNames(
        'pointer-events-none absolute -inset-[18%] animate-[light-breathe_6s_ease-in-out_infinite] rounded-full blur-2xl',
        QualityStyle.opacityBackground(quality),
      )}
    />
    <QualityIconTile
      icon={icon}
      quality={quality}
      className={onClick && 'cursor-pointer'}
      aria-label={label}
      {...pressProps(onClick)}
    />
    {children}
  </div>
);

const PortraitStars = ({ star }: { star: number }) => (
  <StarRow star={star} className="pointer-events-none absolute inset-x-0 bottom-1" />
);

interface HeroPortraitCardProps {
  cfg: HeroCfg;
  level?: number;
  combatPower?: number;
  layout?: 'horizontal' | 'centered';
  onClick?: () => void;
}

export function HeroPortraitCard({
  cfg,
  level,
  combatPower,
  layout = 'horizontal',
  onClick,
}: HeroPortraitCardProps) {
  const { t } = useTranslation();
  const label = onClick && HeroRules.getName(t, cfg.baseId);
  if (layout === 'horizontal')
    return (
      <div className="flex items-center justify-center gap-4">
        <div className="relative w-28 shrink-0">
          <QualityIconTile
            icon={cfg.icon}
            quality={cfg.quality}
            className={onClick && 'cursor-pointer'}
            aria-label={label}
            {...pressProps(onClick)}
          />
          <PortraitStars star={cfg.star} />
        </div>
        <div className="flex min-w-0 flex-col gap-2">
          <RarityBadge worth={cfg.worth} />
          <FactionLabel faction={cfg.faction} onClick={openFactionCounterDialog} />
          <ClassLabel cfg={cfg} />
        </div>
      </div>
    );
  return (
    <div className="flex flex-col items-center gap-2">
      <GlowingPortrait icon={cfg.icon} quality={cfg.quality} onClick={onClick} label={label}>
        {combatPower !== undefined && <Flare value={combatPower} />}
        <PortraitStars star={cfg.star} />
        <div className="absolute inset-x-0.5 top-0.5 flex justify-between">
          {level !== undefined && <HeroLevelChip small level={level} star={cfg.star} />}
          {combatPower !== undefined && <HeroStarChip small cfgId={cfg.id} />}
        </div>
      </GlowingPortrait>
      <div className="flex flex-wrap justify-center gap-x-4 gap-y-1">
        <FactionLabel faction={cfg.faction} truncate={false} onClick={openFactionCounterDialog} />
        <ClassLabel cfg={cfg} truncate={false} />
      </div>
      {level !== undefined && combatPower !== undefined && (
        <div className="flex flex-wrap items-center justify-center gap-2">
          <RarityBadge worth={cfg.worth} className="px-1.5 text-xs" />
          <CombatPowerBadge value={combatPower} />
        </div>
      )}
    </div>
  );
}
