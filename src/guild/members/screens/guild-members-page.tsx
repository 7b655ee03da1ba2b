import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { VirtualList } from '@/kit/virtual-list';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ROUTES } from '@/core/routes';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { MissingRecords } from '@/page/missing-content';
import { useSyncStores } from '@/page/use-sync-stores';
import { guildStore } from '../../guild-store';
import { type GuildMember, guildMemberStore } from '../guild-member-store';
import { GuildMemberRow } from './member-row';

const STORES = [guildStore, guildMemberStore];

export const GuildMemberList = ({ members }: { members: readonly GuildMember[] }) => (
  <div className={`${PANEL_CLASS} px-3`}>
    <VirtualList measureKey={members.length}>
      {members.map((member, index) => (
        <div key={member.playerId} className={index ? 'fading-border-top' : ''}>
          <GuildMemberRow member={member} />
        </div>
      ))}
    </VirtualList>
  </div>
);

/** Everyone in the player's guild. */
export const GuildMembersPage = observer(function GuildMembersPage() {
  const { t } = useTranslation();
  const { member } = t.ui.guild;
  const locked = !FeatureGate.isEnabled(FeatureType.guild);
  useSyncStores(STORES, locked);
  if (locked) return renderFeatureLockedPage(t, FeatureType.guild);
  const { members, synced } = guildMemberStore;
  return (
    <PageContainer>
      <PageHeader title={member.label} headerClassName="guild-members-page-header" />
      <PageContent>
        {members.length > 0 && <GuildMemberList members={members} />}
        {!members.length && synced && <EmptyState message={member.empty} />}
        {!members.length && !synced && <MissingRecords store={guildMemberStore} />}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_GUILD} />
    </PageContainer>
  );
});
