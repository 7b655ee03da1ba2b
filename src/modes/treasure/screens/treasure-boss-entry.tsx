/*
 * Shows one boss in the list, with the player who found it, its remaining health, its lineup, its
 * rewards and a button to attack it. The button leads through `beginFight`, which receives the
 * attack as a callback, to `TreasureService.attackBoss`. That updates or removes the boss in
 * `treasureStore`, from which the page renders its list.
 */
import { observer } from 'mobx-react-lite';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { ChallengeButton } from '@/hero-screens/lineup-edit/challenge-button';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { formatCompact } from '@/i18n-shared/numbers';
import { FractionBar } from '@/kit/fraction-bar';
import { SectionEntry } from '@/kit/section-entry';
import { LineupType } from '@/proto-enums';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { PlayerBadges, PlayerOnlineStatus } from '@/social/player/player-badges';
import { playerCache } from '@/social/player/player-cache';
import { PlayerAvatarButton, PlayerNameLevel } from '@/social/player/player-entry';
import type { TreasureBoss } from '../treasure-boss';
import { TreasureService } from '../treasure-service';
import { treasureStore } from '../treasure-store';
import { openTreasureGainsPanel } from './treasure-dialogs';
import { TreasureBossLineup } from './treasure-lineup';

/**
 * As an observer, the entry renders again when `treasureStore.times` changes, so the button of
 * every listed boss is disabled once the attempts run out.
 */
export const TreasureBossEntry = observer(function TreasureBossEntry({ boss }: { boss: TreasureBoss }) {
  const { id, playerId, cfgId, healthSum, totalHealth } = boss;
  // This is the finder of the boss, not necessarily the current player. The finder's name also
  // serves as the opponent on the button.
  const player = playerCache.getPlayer(playerId);
  /** Another player might have defeated the boss first. */
  const isGone = () => treasureStore.bosses.every((other) => other.id !== id);
  // `isGone` is passed as a function, not as a value, so that it looks at the bosses in the store
  // when it is called. A value from this render would miss a defeat that happens later.
  const attack = () => beginFight(LineupType.attack, (skip) => TreasureService.attackBoss(id, skip), isGone);
  return (
    <SectionEntry
      data-testid={`treasure-boss-entry-${id}`}
      title={
        <span className="flex max-w-full flex-wrap items-center gap-x-2">
          <PlayerNameLevel id={playerId} />
          <PlayerBadges playerId={playerId} />
        </span>
      }
      aside={<RewardsIconButton size="sm" onClick={() => openTreasureGainsPanel(cfgId)} />}
      footer={
        <ChallengeButton
          opponent={player.name}
          disabled={treasureStore.times === 0}
          data-testid="treasure-attack"
          onClick={attack}
        />
      }
    >
      <div className="flex items-center gap-3">
        <PlayerAvatarButton playerId={playerId} />
        <div className="flex min-w-0 flex-1 flex-col gap-1.5">
          <div className="flex flex-wrap items-center gap-x-3 text-xs">
            <PlayerOnlineStatus playerId={playerId} />
            <CombatPowerBadge value={player.combatPower} />
          </div>
          <FractionBar
            value={healthSum}
            max={totalHealth}
            format={formatCompact}
            indicatorClass="bg-green-700!"
          />
        </div>
      </div>
      <TreasureBossLineup boss={boss} />
    </SectionEntry>
  );
});
