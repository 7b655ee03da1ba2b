/*
 * Draws the player's figure from the health, energy and animation flags in `travelStore`. The
 * figure walks both while a roll is pending and while an event is revealed. During the reveal, a
 * floating percentage also shows how the event changed the player's health.
 */
import { observer } from 'mobx-react-lite';
import { RoleStatusCard } from '@/battle/ui/role-status-card';
import { avatarCfg } from '@/hero/lineup/lineup';
import { mergeClassNames } from '@/kit/class-names';
import { playerStore } from '@/player/player-store';
import { hpDeltaOf } from '../travel-event';
import { travelStore } from '../travel-store';

export function TravelHpFloat({ hpDelta }: { hpDelta: number }) {
  if (!hpDelta) return null;
  // The sign is printed separately, so the number uses the absolute value: -0.35 becomes "-" and
  // "35%".
  const gained = hpDelta > 0;
  return (
    <span
      role="status"
      dir="ltr"
      data-testid="travel-hp"
      className={mergeClassNames('travel-hp text-outline', gained ? 'text-green-400' : 'text-red-400')}
    >
      {gained ? '+' : '-'}
      {Math.round(Math.abs(hpDelta) * 100)}%
    </span>
  );
}

export const TravelCharacterFigure = observer(function TravelCharacterFigure() {
  const { healthRatio, energyRatio, rolling, revealing, revealNonce, lastEvent } = travelStore;
  // The nonce as key gives each reveal a new element, so the float never carries over from one
  // event to the next.
  return (
    <div className="travel-figure">
      {revealing && <TravelHpFloat key={revealNonce} hpDelta={hpDeltaOf(lastEvent)} />}
      <RoleStatusCard
        isCharacter
        showMe={false}
        cfg={avatarCfg(playerStore.avatarId)}
        level={playerStore.level}
        healthRatio={healthRatio}
        energyRatio={energyRatio}
        portraitClassName={rolling || revealing ? 'travel-walking' : undefined}
      />
    </div>
  );
});
