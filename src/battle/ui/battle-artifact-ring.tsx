/*
 * Shows the artifact of one side of the battle, or a placeholder if there is none. Both variants
 * put an icon into a `ProgressRing`, but only the real one fills the ring and is bound to its
 * model through `useBindCard`.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import type { BattleArtifact } from '../model/battle-artifact';
import { ProgressRing } from './progress-ring';
import { useBindCard } from './use-bind-card';

/** An artifact inside a ring that shows its energy. */
export const BattleArtifactRing = observer(function BattleArtifactRing({
  artifact,
}: {
  artifact: BattleArtifact;
}) {
  // Read inside the observer, so new energy renders the ring again. The share is capped: 150 of
  // 100 gives 100, and a maximum of 0 gives an empty ring instead of a division by 0.
  const { energy, maxEnergy, cfg } = artifact;
  const card = useBindCard(artifact);
  return (
    <div ref={card.setBody} className="active:scale-95">
      <ProgressRing value={maxEnergy > 0 ? Math.min(100, (energy / maxEnergy) * 100) : 0}>
        <Icon icon={cfg.icon} className="w-3/4" />
      </ProgressRing>
    </div>
  );
});

/**
 * Borrows the icon of the first configured artifact, greyed out under a plus. A tap only shows the
 * tip.
 */
export function EmptyArtifactSlot() {
  const { t } = useTranslation();
  return (
    <button
      type="button"
      aria-label={t.ui.battle.artifactTip}
      className="block w-full"
      onClick={() => void eventBus.emit('notifier', 'info', t.ui.battle.artifactTip)}
    >
      <ProgressRing>
        <Icon icon={resolve(ArtifactConfig).first.icon} className="w-3/4 opacity-40 grayscale" />
        <Icon icon="icon-plus" className="absolute w-1/3" />
      </ProgressRing>
    </button>
  );
}
