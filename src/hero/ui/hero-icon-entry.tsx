import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { mergeClassNames } from '@/kit/class-names';
import { HeroIconTile } from '@/kit/icon-tiles';
import type { Hero } from '../hero';
import { HeroRules } from '../hero-rules';
import { isHeroLockedForUse } from '../hero-use';
import { openHeroDetails } from '../open-hero';

interface HeroIconEntryProps {
  hero: Hero;
  /** Grey; a tap then shows the hero. */
  disabled?: boolean;
  selected?: boolean;
  showName?: boolean;
  onClick?: (hero: Hero) => void;
  className?: string;
}

/** One of the player's heroes in a grid. */
export const HeroIconEntry = observer(function HeroIconEntry({
  hero,
  disabled = false,
  selected = false,
  showName = true,
  onClick = ({ id }) => void openHeroDetails(id),
  className,
}: HeroIconEntryProps) {
  const { t } = useTranslation();
  const { cfg, level, id } = hero;
  const name = HeroRules.getName(t, cfg.baseId);
  return (
    <div className={mergeClassNames(disabled && 'grayscale', className)}>
      <HeroIconTile
        cfg={cfg}
        label={level}
        selected={selected}
        locked={isHeroLockedForUse(hero)}
        aria-label={name}
        aria-pressed={selected}
        onClick={() => (disabled ? void openHeroDetails(id) : onClick(hero))}
      />
      {showName && <CellCaption label={name} quality={cfg.quality} />}
    </div>
  );
});
