import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType, LeaderboardType, ShopType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { FeatureLinkButton, StoreLinkButton } from '@/rules/ui/feature-links';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { guildStore } from '../guild-store';
import { GUILD_CURRENCIES } from '../tables/guild-config';
import { GuildListView } from './guild-list';
import { GuildOverview } from './guild-overview';
import { openGuildCreateForm } from './name-dialogs';

const STORES = [guildStore];

const GuildFooter = observer(function GuildFooter() {
  const { t } = useTranslation();
  return (
    <div className="flex justify-center gap-6">
      {guildStore.guildId ? (
        <>
          <FeatureLinkButton type={FeatureType.leaderBoard} tab={LeaderboardType.guild} />
          <StoreLinkButton type={ShopType.guild} />
        </>
      ) : (
        <AsyncButton data-testid="guild-create" onClick={openGuildCreateForm}>
          {t.ui.guild.create}
        </AsyncButton>
      )}
    </div>
  );
});

/** Shows the player's guild, or a list of guilds to join. */
export const GuildPage = observer(function GuildPage() {
  const { t } = useTranslation();
  if (!FeatureGate.isEnabled(FeatureType.guild)) return renderFeatureLockedPage(t, FeatureType.guild);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.guild)}
        end={<ResourceBar assets={GUILD_CURRENCIES} helpTips={t.ui.guild.helpTips} />}
        hasResourceBarEnd
        headerClassName="guild-page-header"
      />
      {guildStore.guildId || !guildStore.loaded ? (
        <PageContent>
          <GuildOverview />
        </PageContent>
      ) : (
        <GuildListView />
      )}
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <GuildFooter />
      </PageFooter>
    </PageContainer>
  );
});
