/*
 * Shows the quests of an artifact and lets the player claim their rewards, either as a plain list
 * or in a drawer with tabs for choosing the artifact. The list reads sorted quests from
 * `artifactQuestStore` and sends each claim to `ArtifactService`. The drawer adds only the tab
 * state and passes the selected tab to the list as the artifact id.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { artifactQuestStore } from '@/hero/artifact/artifact-quest-store';
import { ArtifactService } from '@/hero/artifact/artifact-service';
import { ARTIFACT_TAB_STYLE, buildArtifactTabs } from '@/hero/artifact/ui/artifact-tabs';
import { useTranslation } from '@/i18n-shared';
import {
  DrawerContent,
  DrawerDescription,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { ScrollableTabs, TabsStore, tabPanelProps } from '@/page';
import { AssetList } from '@/rules/assets/asset-list';
import { CondRouteResolver } from '@/rules/conditions/cond-routes';
import { CompactRewardEntry } from '@/rules/ui/reward-cards';

/**
 * The store is read while rendering, so the observer can show a new status or order after a claim
 * without help from the parent.
 */
export const ArtifactQuestList = observer(({ artifactId }: { artifactId: number }) => (
  <div className="flex flex-col gap-3">
    {artifactQuestStore.getSorted(artifactId).map(({ cfg, status }) => (
      <CompactRewardEntry
        key={cfg.id}
        cond={cfg.cond}
        assets={new AssetList(cfg.gain)}
        status={status}
        claim={() => ArtifactService.claim(cfg.id)}
        routes={CondRouteResolver.resolveRoutes(cfg.cond)}
      />
    ))}
  </div>
));

export const ArtifactQuestDrawer = observer(function ArtifactQuestDrawer({
  artifactId,
}: {
  /**
   * Sets only the initial tab. After that, the drawer's own tab decides which quests are listed.
   */
  artifactId: number;
}) {
  const { t } = useTranslation();
  // The initializer runs once, so the store lives as long as the drawer and keeps the selected tab
  // between renders. It is a different store from the one that the artifact page gets from
  // `useTabs`.
  const [tabsStore] = useState(
    () => new TabsStore({ defs: buildArtifactTabs(true), defaultTab: artifactId }),
  );
  return (
    <DrawerModal>
      <DrawerContent fillHeight data-testid="artifact-quests">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{t.ui.artifact.questList}</DrawerTitle>
          </DrawerHeader>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        <ScrollableTabs tabsStore={tabsStore} placement="top" {...ARTIFACT_TAB_STYLE} />
        <DrawerScroll {...tabPanelProps(tabsStore)} className="pt-4">
          <ArtifactQuestList artifactId={Number(tabsStore.tab)} />
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openArtifactQuestDrawer = (artifactId: number) =>
  openDialog(() => <ArtifactQuestDrawer artifactId={artifactId} />);
