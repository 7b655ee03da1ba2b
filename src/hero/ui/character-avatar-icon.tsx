/*
 * Draws an avatar tile with a level label and a selection overlay, for the current player unless
 * the caller passes other values.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { pressProps } from '@/kit/press-props';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { QualityIconTile, SelectedOverlay, TopEndLabel } from '@/kit/tiles';
import { playerStore } from '@/player/player-store';
import { HeroRules } from '../hero-rules';

interface CharacterAvatarIconProps extends Omit<ComponentProps<'div'>, 'children'> {
  cfgId?: number;
  level?: number;
  /** For screen readers, if no visible text shows the name. */
  name?: string;
  selected?: boolean;
}

/**
 * The two defaults apply independently. A caller that shows somebody else must pass both `cfgId`
 * and `level`, because `cfgId` alone would appear with the current player's level. An explicit 0
 * is kept, since defaults replace only `undefined`.
 */
export const CharacterAvatarIcon = observer(function CharacterAvatarIcon({
  cfgId = playerStore.avatarId,
  level = playerStore.level,
  name,
  selected,
  className,
  onClick,
  ...props
}: CharacterAvatarIconProps) {
  return (
    <QualityIconTile
      icon={HeroRules.icon(cfgId)}
      quality={null}
      className={className}
      {...pressProps(onClick)}
      {...props}
    >
      {name && <ScreenReaderText>{name}</ScreenReaderText>}
      <TopEndLabel>{level}</TopEndLabel>
      <SelectedOverlay selected={selected} />
    </QualityIconTile>
  );
});
