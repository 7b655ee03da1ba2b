/*
 * Draws a fighter's card from a hero config and plain numbers, without a battle role or the battle
 * store. It shares the frame styles, star row and bars with the cards in a battle, but has no
 * buffs, effects or animation binding. The caller passes new props to change what it shows.
 */
import { HeroRules } from '@/hero/hero-rules';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { StarRow } from '@/kit/tiles';
import { HealthEnergyBars } from './health-energy-bars';

interface RoleStatusCardProps {
  cfg: HeroCfg;
  level: number;
  healthRatio: number;
  energyRatio: number;
  /**
   * Replaces the stars with the "Me" label. If `showMe` is false, a character gets neither of
   * them.
   */
  isCharacter?: boolean;
  /** Shows "Me" below the player's character. */
  showMe?: boolean;
  /** Mirrors the portrait and uses the frame of an enemy. */
  flip?: boolean;
  portraitClassName?: string;
  /**
   * Its presence also decides whether the card is a button.
   */
  onClick?: () => void;
}

/** Looks like a fighter's card in a battle, but is shown while no battle is running. */
export function RoleStatusCard({
  cfg,
  level,
  healthRatio,
  energyRatio,
  isCharacter = false,
  showMe = true,
  flip = false,
  portraitClassName,
  onClick,
}: RoleStatusCardProps) {
  const { t } = useTranslation();
  // Without a handler the card is a plain `div`, so it doesn't take keyboard focus. The explicit
  // type "button" below keeps a press from submitting a surrounding form.
  const Frame = onClick ? 'button' : 'div';
  return (
    <Frame
      data-testid="role-status-card"
      className="battle-card w-full"
      {...(onClick && { type: 'button', onClick })}
    >
      <span className="relative block aspect-square">
        <span
          className={mergeClassNames('battle-portrait block', portraitClassName)}
          data-side={flip ? 'top' : 'bottom'}
        >
          <Icon icon={cfg.icon} className={flip ? '-scale-x-100 rtl:scale-x-100' : undefined} />
        </span>
        <span className="absolute inset-x-0 -bottom-1 z-1 flex justify-center">
          {isCharacter ? (
            showMe && <span className="rounded-sm bg-black/70 px-2 text-xs">{t.ui.player.me}</span>
          ) : (
            <StarRow star={cfg.star} className="w-full" />
          )}
        </span>
      </span>
      <ScreenReaderText>{HeroRules.getName(t, cfg.baseId)}</ScreenReaderText>
      <HealthEnergyBars level={level} healthRatio={healthRatio} energyRatio={energyRatio} />
    </Frame>
  );
}
