import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import { AssetType, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { featureDoor } from '@/shell/home/feature-door';
import { IslandButton } from '@/shell/home/island-button';
import { ROUTES } from '@/core/routes';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';

const HELD = [AssetType.diamond];

interface ArenaDoorProps {
  feature: FeatureType;
  label?: string;
  route?: string;
}

const ArenaDoor = observer(function ArenaDoor({ feature, label, route }: ArenaDoorProps) {
  const { name, icon, locked, open } = featureDoor(useTranslation().t, feature, route);
  return <IslandButton icon={<Icon icon={icon} />} label={label ?? name} disabled={locked} onClick={open} />;
});

/** Alone or in a team. */
export const ArenaHubPage = observer(function ArenaHubPage() {
  const { t } = useTranslation();
  if (!FeatureGate.isEnabled(FeatureType.arena)) return renderFeatureLockedPage(t, FeatureType.arena);
  return (
    <PageContainer>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.arena)}
        end={<ResourceBar assets={HELD} helpTips={t.ui.arena.hubHelpTips} />}
        hasResourceBarEnd
        headerClassName="arena-page-header"
      />
      <PageContent columnClassName="mx-auto flex h-full max-w-xs flex-col justify-center gap-4">
        <ArenaDoor feature={FeatureType.arena} label={t.ui.arena.soloName} route={ROUTES.TABS_ARENA} />
        <ArenaDoor feature={FeatureType.teamArena} />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} />
    </PageContainer>
  );
});
