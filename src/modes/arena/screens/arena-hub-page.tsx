/*
 * Shows the entrance page from which the player goes to the solo arena or the team arena. The page
 * is locked as a whole by the solo arena's feature, and `featureButtonProps` then decides for each
 * button whether it is locked and what a click does.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { featureButtonProps } from '@/shell/home/feature-button-props';
import { IslandButton } from '@/shell/home/island-button';

/**
 * Defined outside the component, so that each render passes the same array.
 */
const HEADER_ASSETS = [AssetType.diamond];

interface ArenaButtonProps {
  feature: FeatureType;
  /**
   * Replaces the feature's own name, e.g. to tell the solo arena from the page, which already has
   * that name as its title.
   */
  label?: string;
  /**
   * The team arena button omits it and leaves the target to `featureButtonProps`.
   */
  route?: string;
}

const ArenaButton = observer(function ArenaButton({ feature, label, route }: ArenaButtonProps) {
  const { name, icon, locked, open } = featureButtonProps(useTranslation().t, feature, route);
  return (
    <IslandButton
      icon={<Icon icon={icon} />}
      label={label ?? name}
      disabled={locked}
      onClick={open}
      className="aspect-square flex-col justify-center gap-3 text-center font-display text-base text-parchment *:first:size-16"
    />
  );
});

export const ArenaHubPage = observer(function ArenaHubPage() {
  const { t } = useTranslation();
  // Must stay below `useTranslation`, because React needs the same hooks in each render.
  if (!FeatureGate.isEnabled(FeatureType.arena)) return renderFeatureLockedPage(t, FeatureType.arena);
  return (
    <PageContainer>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.arena)}
        end={<ResourceBar assets={HEADER_ASSETS} helpTips={t.ui.arena.hubHelpTips} />}
        hasResourceBarEnd
        headerClassName="arena-page-header"
      />
      <PageContent columnClassName="mx-auto grid h-full max-w-sm grid-cols-2 content-end gap-4 pb-8">
        <ArenaButton feature={FeatureType.arena} label={t.ui.arena.soloName} route={ROUTES.TABS_ARENA} />
        <ArenaButton feature={FeatureType.teamArena} />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} />
    </PageContainer>
  );
});
