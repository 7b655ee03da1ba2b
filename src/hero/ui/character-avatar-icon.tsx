import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { pressProps } from '@/kit/press-props';
import { QualityIconTile, SelectedOverlay, TopEndLabel } from '@/kit/tiles';
import { playerStore } from '@/player/player-store';
import { HeroRules } from '../hero-rules';

interface CharacterAvatarIconProps extends Omit<ComponentProps<'div'>, 'children'> {
  cfgId?: number;
  level?: number;
  selected?: boolean;
}

/** The player's character, shown among heroes. */
export const CharacterAvatarIcon = observer(function CharacterAvatarIcon({
  cfgId = playerStore.avatarId,
  level = playerStore.level,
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
      <TopEndLabel>{level}</TopEndLabel>
      <SelectedOverlay selected={selected} />
    </QualityIconTile>
  );
});
