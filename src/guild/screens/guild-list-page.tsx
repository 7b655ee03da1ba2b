import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageFooter, PageHeader } from '@/page';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { GuildListView } from './guild-list';

/** Shows guild members the list of guilds. Players without a guild see the same list on `GuildPage`. */
export const GuildListPage = observer(function GuildListPage() {
  const { t } = useTranslation();
  if (!FeatureGate.isEnabled(FeatureType.guild)) return renderFeatureLockedPage(t, FeatureType.guild);
  return (
    <PageContainer>
      <PageHeader title={t.ui.guild.list.label} headerClassName="guild-list-page-header" />
      <GuildListView />
      <PageFooter defaultHref={ROUTES.TAB_HOME} />
    </PageContainer>
  );
});
