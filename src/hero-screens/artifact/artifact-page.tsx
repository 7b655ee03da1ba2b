/*
 * Renders the artifact page for one artifact at a time, with a portrait in the header and its
 * level, tier and skill below. The selected tab decides which config row is shown and is passed
 * down as `cfg`. The child components use its id to look up the player's own artifact in
 * `artifactStore`, so they also work for one that isn't activated yet. Actions go to
 * `ArtifactService` or open the quest drawer or the reset dialog, and the page keeps no copy of
 * the artifact's state.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { artifactQuestStore } from '@/hero/artifact/artifact-quest-store';
import { ArtifactService } from '@/hero/artifact/artifact-service';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { ArtifactLevelConfig, ArtifactTierConfig } from '@/hero/artifact/tables/artifact-growth';
import { type ArtifactCfg, ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { ArtifactTierAttrList, artifactName } from '@/hero/artifact/ui/artifact-summary';
import { ARTIFACT_TAB_STYLE, buildArtifactTabs } from '@/hero/artifact/ui/artifact-tabs';
import { AttrDeltaList } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { Flare } from '@/kit/flare';
import { GrowingNumber } from '@/kit/growing-number';
import { Icon } from '@/kit/icon';
import { QualityStyle } from '@/kit/quality-style';
import { AnimateRisingValues } from '@/kit/rising-values';
import { SectionEntry } from '@/kit/section-entry';
import { PageContainer, PageContent, PageFooter, PageHeader, ScrollableTabs, useTabs } from '@/page';
import { AssetType, ClaimStatus, FeatureType, Quality } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { openSkillLevels } from '@/skills/ui/skill-lists';
import { SkillRow } from '@/skills/ui/skill-row';
import { ArtifactLevelUpButton, ArtifactTierUpBar, openArtifactResetDialog } from './artifact-growth';
import { openArtifactQuestDrawer } from './artifact-quests';

const item = (cfgId: number) => ({ type: AssetType.item, cfgId });
/**
 * The bar takes item references with a config id as well as a plain asset type. The array is built
 * once, so it stays the same between renders.
 */
const RESOURCES = [item(10_018), item(10_019), AssetType.diamond];

interface ArtifactProps {
  cfg: ArtifactCfg;
}

/** Gray until the player has activated the artifact. */
const ArtifactPortrait = observer(function ArtifactPortrait({ cfg }: ArtifactProps) {
  const { t } = useTranslation();
  // Undefined until the artifact is activated, and then `Flare` gets 0. Level 15 at tier 2 gives
  // 17, so a step in either the level or the tier changes the value.
  const owned = artifactStore.findByCfgId(cfg.id);
  return (
    <div className="flex flex-col items-center gap-2">
      <div className="relative">
        <Icon
          icon={cfg.icon}
          className={mergeClassNames('w-28 overflow-visible', owned ? 'glow-shadow-artifact' : 'grayscale')}
        />
        <Flare value={owned ? owned.level + owned.tier : 0} />
      </div>
      <h1
        className={mergeClassNames(
          'text-center font-display text-xl font-semibold text-balance text-outline',
          owned && QualityStyle.text(Quality.artifact),
        )}
      >
        {artifactName(t, cfg.id)}
      </h1>
    </div>
  );
});

const ActionRow = observer(function ActionRow({ cfg }: ArtifactProps) {
  const { t } = useTranslation();
  const owned = artifactStore.findByCfgId(cfg.id);
  // `every` is true for an empty list, so an artifact without quests is ready at once. Otherwise,
  // a single quest with a status other than `claimed` keeps the activate button hidden.
  const ready =
    !owned && artifactQuestStore.filter(cfg.id).every(({ status }) => status === ClaimStatus.claimed);
  // The reset button is left out at level 1 and tier 0, the state in which an artifact is shown
  // before it is owned. Level 2 or tier 1 is enough to show it.
  return (
    <div className="flex justify-end gap-3">
      {owned && (owned.tier > 0 || owned.level > 1) && (
        <Button variant="outline" onClick={() => openArtifactResetDialog(owned)}>
          {t.ui.word.reset}
        </Button>
      )}
      <Button variant="outline" onClick={() => openArtifactQuestDrawer(cfg.id)}>
        {t.ui.artifact.questList}
        <AttentionDot value={artifactStore.tabAttention(cfg.id)} />
      </Button>
      {ready && (
        <AsyncButton onClick={() => ArtifactService.activate(cfg.id)}>
          {t.ui.artifact.activate}
          <AttentionDot value />
        </AsyncButton>
      )}
    </div>
  );
});

const ArtifactPanel = observer(function ArtifactPanel({ cfg }: ArtifactProps) {
  const { t } = useTranslation();
  const owned = artifactStore.findByCfgId(cfg.id);
  // Without an owned artifact, level 1 and tier 0 stand in, so that the level attributes and the
  // skill row still have a config row to show. The upgrade controls need the real artifact and are
  // left out.
  const { level, tier } = owned ?? { level: 1, tier: 0 };
  return (
    <>
      <ActionRow cfg={cfg} />
      <SectionEntry title={t.ui.word.level} subtitle={<GrowingNumber value={level} format={String} />}>
        <AttrDeltaList deltas={resolve(ArtifactLevelConfig).of(cfg.id, level).attrs} />
        {owned && <ArtifactLevelUpButton artifact={owned} />}
      </SectionEntry>
      <SectionEntry
        title={t.ui.artifact.tier.label}
        subtitle={<GrowingNumber value={tier} format={String} />}
      >
        <ArtifactTierAttrList cfg={cfg} artifact={owned} />
        {owned && <ArtifactTierUpBar artifact={owned} />}
      </SectionEntry>
      <SectionEntry>
        <SkillRow
          cfgId={resolve(ArtifactTierConfig).of(cfg.id, tier).skillId}
          inactive={!owned}
          onClick={openSkillLevels}
        />
      </SectionEntry>
    </>
  );
});

/**
 * Kept outside the component, so that the page container gets the same array on each render.
 */
const STORES = [artifactStore];

export const ArtifactPage = observer(function ArtifactPage() {
  const { t } = useTranslation();
  // This hook runs before the feature check, because hooks must be called on each render, even
  // when the locked page is returned.
  const tabsStore = useTabs({ defs: buildArtifactTabs(true), identity: ROUTES.TABS_ARTIFACT });
  if (!FeatureGate.isEnabled(FeatureType.artifact)) return renderFeatureLockedPage(t, FeatureType.artifact);
  // The tab is a string and the config ids are numbers, hence the conversion: `'3'` becomes 3,
  // while `'abc'` becomes `NaN`, which is no valid id. The fallback to the first row needs a table
  // with at least one artifact.
  const artifacts = resolve(ArtifactConfig);
  // The URL can contain an unknown tab.
  const cfg = artifacts.tryCfg(Number(tabsStore.tab)) ?? artifacts.cfgs[0]!;
  // The subject contains the artifact's id, so the values of two artifacts belong to different
  // subjects when the player switches tabs.
  return (
    <AnimateRisingValues subject={`artifact-${cfg.id}`}>
      <PageContainer lowScreenSidebar="header" stores={STORES}>
        <PageHeader
          hideTitle
          title={FeatureGate.getName(t, FeatureType.artifact)}
          hasResourceBarEnd
          end={<ResourceBar assets={RESOURCES} helpTips={t.ui.artifact.helpTips} />}
          bottom={<ArtifactPortrait cfg={cfg} />}
        />
        <PageContent columnClassName="flex flex-col gap-6" data-testid="artifact">
          <ArtifactPanel cfg={cfg} />
        </PageContent>
        <PageFooter
          defaultHref={ROUTES.TAB_HOME}
          tabs={<ScrollableTabs tabsStore={tabsStore} {...ARTIFACT_TAB_STYLE} />}
        />
      </PageContainer>
    </AnimateRisingValues>
  );
});
