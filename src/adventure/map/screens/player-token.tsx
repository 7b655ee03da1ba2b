/*
 * Draws the player's avatar over the current tile and lets a CSS transition carry it to the next
 * one. The transition lasts as long as the character's move delay, but only during a walk and with
 * animations on; otherwise the token jumps.
 */
import { observer } from 'mobx-react-lite';
import { HeroRules } from '@/hero/hero-rules';
import { Icon } from '@/kit/icon';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { adventureMapStore } from '../adventure-map-store';
import { gridColumnOffset } from '../map-grid';

export const PlayerToken = observer(function PlayerToken() {
  const animated = useUiAnimation();
  const cell = adventureMapStore.currentTile();
  if (!cell) return null;
  // The horizontal center and the top edge of the tile, in map units. A cell that starts at offset
  // 3 and is 2 wide gives x = 4.
  const [x, y] = [gridColumnOffset(cell.x) + cell.width / 2, cell.y];
  return (
    <span
      aria-hidden
      data-testid="player-token"
      className="map-token"
      style={{
        transform: `translate(calc(var(--map-unit) * ${x}), calc(var(--map-unit) * ${y}))`,
        transitionDuration:
          animated && adventureMapStore.moving ? `${characterStore.getMoveDelay()}ms` : '0s',
      }}
    >
      <span className="map-token-picture">
        <Icon icon={HeroRules.icon(playerStore.avatarId)} className="rounded-full" />
      </span>
    </span>
  );
});
