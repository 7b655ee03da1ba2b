/*
 * Shows the signed-in player's portrait, level, name, combat power, VIP level, experience and
 * assets in one bar. The data comes straight from `playerStore`, and the observer components
 * render again when a field that they read changes. An empty `id` means that no player has loaded:
 * the level is then a dash, the two power badges are left out and the assets use the format
 * `unknown`. Callers choose through props which parts appear.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { displayWidth } from '@/core/texts';
import { HeroRules } from '@/hero/hero-rules';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Flare } from '@/kit/flare';
import { GrowingNumber } from '@/kit/growing-number';
import { AnimateRisingValues } from '@/kit/rising-values';
import { AvatarTile } from '@/kit/tiles';
import { VipLevelBadge } from '@/kit/vip-level-badge';
import { playerStore } from '@/player/player-store';
import { PlayerExpBar } from '@/player/ui/player-exp-bar';
import { AssetType } from '@/proto-enums';
import { AssetCount } from '@/rules/ui/resource-bar';
import { SettingsMenu } from '../settings/settings-menu';
import './home.css';

/** Longer names get smaller letters, so that they aren't cut off. A wide character, such as "中", counts as 2. */
const LONG_NAME = 11;
/**
 * Lets the name wrap, whereas shorter names stay on one line with `truncate`. Six wide characters
 * count as 12, which is more than 11, so they get these classes; five count as 10 and don't.
 */
const LONG_NAME_CLASS = 'text-[0.8125rem] leading-3.5 tracking-tight wrap-anywhere max-[380px]:text-2xs';

interface PlayerInfoBarProps {
  /**
   * Shown in this order. Each value is also the React key of its entry, so it must not occur
   * twice.
   */
  assets?: readonly AssetType[];
  className?: string;
  /**
   * Replaces the default action, which opens the player tab of the settings. Only the portrait
   * calls it, so it has no effect if `showAvatar` is false.
   */
  onCharacterClick?(): void;
  showAvatar?: boolean;
  showSettings?: boolean;
  /** Shown after the VIP level. */
  trailing?: ReactNode;
}

/**
 * Sits on the corner of the portrait, or at the start of the name row if the portrait is hidden,
 * so the level shows in both layouts.
 */
const LevelBadge = observer(function LevelBadge({ className }: { className?: string }) {
  const { word } = useTranslation().t.ui;
  const { id, level } = playerStore;
  // The label on the outer span holds the final level at once, while the number inside may still
  // be counting up. The role `img` makes screen readers treat the span as one labelled picture.
  return (
    <span
      aria-label={`${word.level} ${id ? level : '–'}`}
      role="img"
      className={mergeClassNames(
        'gain-after grid h-5 min-w-5 place-items-center rounded-full border border-gold-deep bg-night px-1 text-box-xs font-bold text-gold tabular-nums',
        className,
      )}
    >
      {id ? <GrowingNumber showGain value={level} format={String} /> : '–'}
    </span>
  );
});

export const PlayerInfoBar = observer(function PlayerInfoBar({
  assets = [AssetType.diamond, AssetType.gold, AssetType.heroExp],
  className,
  onCharacterClick = () => void navigateTo(ROUTES.TABS_SETTINGS, { tab: 'player' }),
  showAvatar = true,
  showSettings = true,
  trailing,
}: PlayerInfoBarProps) {
  const { player } = useTranslation().t.ui;
  // These reads during rendering are what subscribes the bar to the fields. A field that is read
  // only in a callback would not update it.
  const { avatarId, combatPower, id, level, name, vipLevel } = playerStore;
  return (
    <AnimateRisingValues subject={id}>
      <div data-testid="player-info-bar" className={mergeClassNames('player-info-bar', className)}>
        {showAvatar && (
          <div className="player-info-portrait relative">
            <button
              type="button"
              aria-label={player.avatar.ariaLabel}
              className="w-full transition active:scale-95"
              onClick={onCharacterClick}
            >
              <AvatarTile icon={id && HeroRules.icon(avatarId)} />
            </button>
            <Flare value={level} />
            <LevelBadge className="absolute -start-1.5 -top-1.5" />
          </div>
        )}
        <div className="flex min-w-0 flex-1 flex-col gap-1">
          <div className="player-info-row flex items-center gap-2 leading-5">
            {!showAvatar && <LevelBadge />}
            {name && (
              <bdi
                className={mergeClassNames(
                  'player-info-name min-w-0 font-semibold text-parchment',
                  displayWidth(name) > LONG_NAME ? LONG_NAME_CLASS : 'truncate',
                )}
              >
                {name}
              </bdi>
            )}
            <span className="ms-auto flex shrink-0 items-center gap-2 text-fit-sm">
              {id && <CombatPowerBadge value={combatPower} format="average" />}
              {id && <VipLevelBadge level={vipLevel} />}
              {trailing}
            </span>
          </div>
          <PlayerExpBar showLabel={false} className="h-1.5!" />
          <div className="player-info-row flex items-center justify-between gap-2 text-fit-sm">
            {assets.map((asset) => (
              <AssetCount key={asset} asset={asset} format={id ? 'average' : 'unknown'} />
            ))}
          </div>
        </div>
        {showSettings && <SettingsMenu />}
      </div>
    </AnimateRisingValues>
  );
});
