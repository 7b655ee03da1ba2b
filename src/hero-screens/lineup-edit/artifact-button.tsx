/*
 * Renders a button that shows the lineup's artifact, or asks the player to choose one, and opens
 * the selection dialog. The id in the lineup leads to a record in the artifact store, whose
 * `cfgId` leads to the icon and the name.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { openArtifactSelectDialog } from '@/hero/artifact/ui/artifact-select-dialog';
import { artifactName } from '@/hero/artifact/ui/artifact-summary';
import type { Lineup } from '@/hero/lineup/lineup';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';

export const ArtifactButton = observer(function ArtifactButton({ lineup }: { lineup: Lineup }) {
  const { t } = useTranslation();
  const chosen = artifactStore.findById(lineup.artifact);
  const table = resolve(ArtifactConfig);
  // Without a chosen artifact, the first table entry lends only its icon, in grayscale, and the
  // text doesn't name it. The dot then appears if the store holds at least one record.
  const cfg = chosen ? table.cfg(chosen.cfgId) : table.first;
  return (
    <AsyncButton
      variant="outline"
      size="sm"
      className="h-auto min-h-9 max-w-max flex-[1_1_9rem] leading-tight whitespace-normal"
      onClick={() => void openArtifactSelectDialog(lineup)}
    >
      <Icon icon={cfg.icon} className={mergeClassNames('w-6 shrink-0', !chosen && 'grayscale')} />
      <span className="min-w-0 text-start">
        {chosen ? artifactName(t, cfg.id) : t.ui.lineup.selectArtifact}
      </span>
      <AttentionDot value={!chosen && artifactStore.records.length > 0} />
    </AsyncButton>
  );
});
