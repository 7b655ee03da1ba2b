import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { HeroIconTile } from '@/kit/icon-tiles';
import { NamedCell } from '@/kit/named-cell';
import { isHeroInTeamArena } from '@/modes/team-arena/team';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { Hero } from '../hero';
import { isHeroLockedForUse } from '../hero-lock';
import { HeroRules } from '../hero-rules';
import { HeroService } from '../hero-service';
import { openHeroCfgDetails, openHeroDetails } from '../open-hero';
import type { HeroCfg } from '../tables/hero-config';
import { openHeroPreview } from './hero-preview';
import { openTeamArenaHeroLockedDialog } from './team-hero-dialog';

/** An owned hero, or the configuration of a hero that the player might not own. */
type HeroEntry = Hero | { cfg: HeroCfg; level?: number };
const isOwnedHero = (entry: HeroEntry): entry is Hero => entry instanceof Hero;

interface HeroIconEntryProps<E extends HeroEntry> {
  hero: E;
  /** The hero is gray, and a tap opens its details instead of calling `onClick`. */
  disabled?: boolean;
  /** A tap on a locked hero offers to unlock it. */
  unlockable?: boolean;
  /** The player has never owned this hero. */
  unowned?: boolean;
  selected?: boolean;
  showName?: boolean;
  /** Whether the onboarding guide highlights the hero. */
  guided?: boolean;
  onClick?: (hero: E) => void;
  className?: string;
}

const openEntry = (entry: HeroEntry) =>
  void (isOwnedHero(entry) ? openHeroDetails(entry.id) : openHeroCfgDetails(entry.cfg.id));

const offerUnlock = (hero: Hero) =>
  isHeroInTeamArena(hero.id)
    ? openTeamArenaHeroLockedDialog()
    : openConfirmDialog(() => HeroService.lock(hero, false), {
        text: currentTranslation.t.ui.hero.select.unlockTip,
      });

export const HeroIconEntry = observer(function HeroIconEntry<E extends HeroEntry>({
  hero,
  disabled = false,
  unlockable = false,
  unowned = false,
  selected = false,
  showName = true,
  guided = false,
  onClick = openEntry,
  className,
}: HeroIconEntryProps<E>) {
  const { t } = useTranslation();
  const { cfg, level } = hero;
  const owned = isOwnedHero(hero);
  const locked = owned && isHeroLockedForUse(hero);

  function handleClick() {
    if (!disabled || (unlockable && owned && !locked)) onClick(hero);
    else if (unlockable && owned) offerUnlock(hero);
    else if (owned) void openHeroDetails(hero.id);
    else openHeroPreview(cfg.id);
  }
  return (
    <NamedCell
      name={HeroRules.getName(t, cfg.baseId)}
      showName={showName}
      quality={cfg.quality}
      aria-pressed={selected}
      className={mergeClassNames(disabled && !unowned && 'grayscale', className)}
      onClick={handleClick}
    >
      <HeroIconTile cfg={cfg} label={level} selected={selected} locked={locked} unowned={unowned} />
      <GuidedBadge value={guided} />
    </NamedCell>
  );
});
