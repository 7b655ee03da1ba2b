/*
 * Renders one floor of the tower with its number, rewards and first enemy. Comparing the floor
 * with `towerStore.stage` decides the middle part: a cleared floor shows a label, an uncleared one
 * offers replays and the fight button. As an observer, the row switches by itself when the stage
 * changes.
 */
import { Clapperboard } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { RankNumberBadge } from '@/kit/rank-number-badge';
import { QualityTile } from '@/kit/tiles';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { getFirstMob } from '../../mob-members';
import { TowerFloorConfig } from '../tables/tower-floors';
import { towerStore } from '../tower-store';
import { TowerChallengeButton } from './challenge-button';
import { openTowerReplaysDialog } from './replays-dialog';

export const TowerFloorEntry = observer(function TowerFloorEntry({ id }: { id: number }) {
  const { t } = useTranslation();
  const cfg = resolve(TowerFloorConfig).cfg(id);
  // `stage` is the highest cleared floor. With stage 4, floors 1 to 4 are cleared and floor 5 gets
  // the buttons. The fight button isn't told `id`, and neither the challenge nor the replay list
  // request names a floor, so an uncleared row makes sense just for floor `stage + 1`, the highest
  // one that the page lists.
  const cleared = id <= towerStore.stage;
  return (
    <div
      data-testid={`tower-floor-${id}`}
      className={mergeClassNames(
        'mb-1.5 flex items-center gap-1 rounded-md border p-2 max-[360px]:gap-0.5 sm:gap-2',
        cleared
          ? 'border-white/15 bg-black/60'
          : 'border-primary bg-black/70 shadow-[0_0_12px_var(--primary)]',
      )}
    >
      <RankNumberBadge seqNum={id} topSpecial={false} className="size-9 text-xs" />
      <RewardsIconButton gain={cfg.gain} size="sm" />
      {cleared ? (
        <span className="ms-auto text-sm font-medium text-green-400 text-outline">{t.ui.word.cleared}</span>
      ) : (
        <>
          <AsyncCircleButton
            variant="outline"
            size="sm"
            vectorIcon={Clapperboard}
            aria-label={t.ui.tower.replays}
            onClick={() => openTowerReplaysDialog(id)}
          />
          <span className="ms-auto">
            <TowerChallengeButton />
          </span>
        </>
      )}
      <QualityTile quality={null} borderClass="z-1" className="w-12 min-w-7">
        {/* The enemy is at the end of the row and faces its start. */}
        <Icon icon={getFirstMob(cfg.mob).icon} autoMirror={false} className="rounded-md ltr:-scale-x-100" />
      </QualityTile>
    </div>
  );
});
