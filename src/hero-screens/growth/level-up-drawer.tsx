/*
 * Shows a hero's level, power and attributes above a list of upgrades, each with its cost and its
 * own button. The options are calculated from the hero at each render and not stored. An upgrade
 * therefore changes the hero, and the observer then draws the new values and the next options in
 * the same drawer. The drawer closes by itself only when the hero leaves the store.
 */
import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import type { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import { calcHeroLevelUpOptions } from '@/hero/level-up-options';
import { AttrGrid } from '@/hero/ui/attr-grid';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { HeroLevelChip } from '@/hero/ui/level-star-chips';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerContent,
  DrawerDescription,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { Flare } from '@/kit/flare';
import { HeroIconTile } from '@/kit/icon-tiles';
import { openDialog } from '@/kit/open-dialog';
import { AnimateRisingValues } from '@/kit/rising-values';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { Attribute } from '@/proto-enums';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { HeroResourceBar } from './hero-resource-bar';

/** The attributes that rise with each level. */
const GROWN_ATTRS = [Attribute.attack, Attribute.defense, Attribute.health, Attribute.speed];

interface HeroLevelUpDrawerProps {
  hero: Hero;
  dismiss: Dismiss;
}

/** Stays open after an upgrade, so that the player can continue. */
export const HeroLevelUpDrawer = observer(function HeroLevelUpDrawer({
  hero,
  dismiss,
}: HeroLevelUpDrawerProps) {
  const { t } = useTranslation();
  // Another device can use up the hero while the drawer is open, and there would be nothing left
  // to upgrade.
  useDismissWhen(!heroStore.findById(hero.id), dismiss);
  // Gives up to three options: 1 level, 10 levels and as many as possible. A level 1 hero with
  // 8465 experience and 28050 gold gets 1, 10 and 25. An empty list means the highest level, and
  // the text for that replaces the buttons.
  const options = calcHeroLevelUpOptions(hero);
  // Belongs to this hero's id. The badge then marks the last option alone, which is index 2 of
  // three.
  const guided = onboardingGuide.guidedHeroUpgradeAttention(hero.id);
  // `level` in an option is the number of levels to add, not the level to reach. The rows use
  // their index as key, so a button stays the same element when its number changes after an
  // upgrade, for example from 25 to 24. With `level` as key, React would replace the button
  // between two quick taps. Each button checks its own cost, so a small upgrade can stay enabled
  // when a larger one is too expensive.
  return (
    <DrawerModal>
      <DrawerContent overlayEnd={<HeroResourceBar />} data-testid="hero-level-up">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{t.ui.hero.level.upTitle}</DrawerTitle>
          </DrawerHeader>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        <DrawerScroll className="flex flex-col gap-4 pb-4">
          <AnimateRisingValues subject={hero.id}>
            <div className="flex items-center gap-4">
              <div className="relative">
                <HeroIconTile cfg={hero.cfg} className="w-16" />
                <Flare value={hero.level} />
              </div>
              <div className="flex flex-col items-start gap-1">
                <HeroLevelChip level={hero.level} star={hero.cfg.star} />
                <CombatPowerBadge value={hero.combatPower} />
              </div>
            </div>
            <AttrGrid attrs={hero.attrs} list={GROWN_ATTRS} />
          </AnimateRisingValues>
          {!options.length && <p className="text-center">{t.ui.word.maxLevel}</p>}
          <ul className="flex flex-col gap-3">
            {options.map(({ level, assets }, index) => (
              <li key={index} className="flex items-center justify-between gap-3">
                <AssetCostList assets={assets.cost} className="gap-5 ps-2" />
                <AsyncButton
                  data-fast-taps="each"
                  className="min-w-28"
                  disabled={!assets.enough}
                  onClick={() => HeroService.levelUp(hero, level)}
                >
                  {t.ui.hero.level.upgrade(level)}
                  <GuidedBadge value={guided && index === options.length - 1} />
                </AsyncButton>
              </li>
            ))}
          </ul>
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/**
 * `openDialog` supplies `dismiss`, which the drawer needs to close itself.
 */
export const openHeroLevelUpDrawer = (hero: Hero) =>
  openDialog(({ dismiss }) => <HeroLevelUpDrawer hero={hero} dismiss={dismiss} />);
