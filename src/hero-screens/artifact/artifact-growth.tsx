/*
 * Renders the controls that raise or reset one artifact: a level-up row, a tier-up bar and a reset
 * dialog. The first two look up the cost for the artifact's current level or tier, and `AssetList`
 * tells them whether the player has enough. The actions go to `ArtifactService` with the
 * artifact's id. As observers, the components render again when observable values that they read
 * change.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import type { Artifact } from '@/hero/artifact/artifact';
import { ArtifactService } from '@/hero/artifact/artifact-service';
import {
  ArtifactLevelConfig,
  ArtifactTierConfig,
  artifactResetGain,
} from '@/hero/artifact/tables/artifact-growth';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { metClass } from '@/rules/ui/met-class';

interface ArtifactProps {
  artifact: Artifact;
}

/** Shows nothing at the highest level, which has no cost. */
export const ArtifactLevelUpButton = observer(function ArtifactLevelUpButton({ artifact }: ArtifactProps) {
  // The hook must run before the early return. Otherwise, the order of hooks would change when the
  // cost becomes empty.
  const { t } = useTranslation();
  const { cost } = resolve(ArtifactLevelConfig).of(artifact.cfgId, artifact.level);
  if (!cost.length) return null;
  const price = new AssetList(cost);
  return (
    <div className="flex items-center justify-between gap-3">
      <AssetCostList assets={price.cost} className="gap-5 ps-2" />
      <AsyncButton
        data-fast-taps="each"
        disabled={!price.enough}
        onClick={() => ArtifactService.levelUp(artifact.id)}
      >
        {t.ui.word.upgrade}
      </AsyncButton>
    </div>
  );
});

/** Shows the required level until the artifact has reached it, then the cost. */
export const ArtifactTierUpBar = observer(function ArtifactTierUpBar({ artifact }: ArtifactProps) {
  const { t } = useTranslation();
  const { tips, upgrade } = t.ui.artifact.tier;
  const { cost, level } = resolve(ArtifactTierConfig).of(artifact.cfgId, artifact.tier);
  // An empty cost hides the whole bar, with the level hint, because there is nothing to buy at
  // this tier.
  if (!cost.length) return null;
  const price = new AssetList(cost);
  // With level 8 and a required level of 10, the button stays disabled even if the player can pay,
  // and the bar shows 8 and 10 as a fraction instead of the cost.
  const ready = artifact.level >= level;
  return (
    <div className="flex items-center justify-between gap-3">
      {ready ? (
        <AssetCostList assets={price.cost} className="gap-5 ps-2" />
      ) : (
        <span className="text-sm">
          {tips} (<span className={metClass(false)}>{t.tpl.fraction(artifact.level, level)}</span>)
        </span>
      )}
      <AsyncButton disabled={!ready || !price.enough} onClick={() => ArtifactService.tierUp(artifact.id)}>
        {upgrade}
      </AsyncButton>
    </div>
  );
});

const ArtifactResetDialog = observer(function ArtifactResetDialog({
  artifact,
  dismiss,
}: ArtifactProps & { dismiss: Dismiss }) {
  const { t } = useTranslation();
  // Computed from the artifact on each render. An empty gain disables the confirm button, so a
  // reset that returns nothing can't be sent.
  const { gain } = new AssetList(artifactResetGain(artifact));
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.word.reset}</DialogTitle>
        </DialogHeader>
        <DialogDescription>{t.ui.artifact.resetTips}</DialogDescription>
        <AssetGrid compact assets={gain} />
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={!gain.length}
            onClick={async () => {
              // Only a truthy result closes the dialog. Otherwise it stays open, and the player
              // can confirm again.
              if (await ArtifactService.reset(artifact.id)) dismiss();
            }}
          >
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openArtifactResetDialog = (artifact: Artifact) =>
  openDialog(({ dismiss }) => <ArtifactResetDialog artifact={artifact} dismiss={dismiss} />);
