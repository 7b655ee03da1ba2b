/*
 * Lets the player browse all artifacts in tabs and put an owned one into a lineup, or take it out
 * again. The selected tab determines the config, and the artifact store tells whether the player
 * owns an artifact of that config. The button's choice goes to the lineup first and then to the
 * caller as the dialog's result.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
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
import { openDialogForResult } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { ScrollableTabs } from '@/page/scrollable-tabs';
import { tabPanelProps } from '@/page/tab-panels';
import { TabsStore } from '@/page/tabs-store';
import type { Lineup } from '../../lineup/lineup';
import { artifactStore } from '../artifact-store';
import { ArtifactConfig } from '../tables/artifact-table';
import { ArtifactSummary } from './artifact-summary';
import { ARTIFACT_TAB_STYLE, buildArtifactTabs } from './artifact-tabs';

interface ArtifactSelectDialogProps {
  lineup: Lineup;
  dismiss: Dismiss;
}

/** Changes the artifact of `lineup`, but doesn't save the lineup. */
export const ArtifactSelectDialog = observer(function ArtifactSelectDialog({
  lineup,
  dismiss,
}: ArtifactSelectDialogProps) {
  const { t } = useTranslation();
  // The initializer runs only on the first render, so a later change of the lineup doesn't move
  // the player to another tab. The tab ids are config ids, but the lineup holds the id of an owned
  // artifact, hence the lookup for the default tab.
  const [tabs] = useState(
    () =>
      new TabsStore({
        defs: buildArtifactTabs(false),
        defaultTab: artifactStore.findById(lineup.artifact)?.cfgId,
      }),
  );
  const cfg = resolve(ArtifactConfig).cfg(Number(tabs.tab));
  const owned = artifactStore.findByCfgId(cfg.id);
  // Compares ids of owned artifacts, not config ids. Without an owned artifact this is false,
  // which leads to the disabled select button.
  const chosen = !!owned && owned.id === lineup.artifact;

  // Null removes the artifact. The lineup already has its new value when the dialog reports the
  // result.
  function choose(id: string | null) {
    lineup.setArtifactId(id);
    dismiss(id);
  }
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.artifact.select}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollableTabs tabsStore={tabs} placement="top" {...ARTIFACT_TAB_STYLE} />
        <ScrollArea {...tabPanelProps(tabs)}>
          <ArtifactSummary cfg={cfg} />
        </ScrollArea>
        <DialogFooter>
          {chosen ? (
            <AsyncButton variant="bounce" onClick={() => choose(null)}>
              {t.ui.word.deselect}
            </AsyncButton>
          ) : (
            <AsyncButton
              variant="bounce"
              data-testid="artifact-select-confirm"
              disabled={!owned}
              onClick={() => choose(owned!.id)}
            >
              {t.ui.word.select}
            </AsyncButton>
          )}
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * The result is the id of the chosen artifact, or null after deselecting.
 */
export const openArtifactSelectDialog = (lineup: Lineup) =>
  openDialogForResult<string | null>(({ dismiss }) => (
    <ArtifactSelectDialog lineup={lineup} dismiss={dismiss} />
  ));
