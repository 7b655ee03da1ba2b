/*
 * Shows all members of the guild, or a message if the list is empty. The page takes the members
 * from `guildMemberStore` and leaves their display to `GuildMemberList`, which the election page
 * uses for its candidates, too.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { PanelList } from '@/kit/panel-list';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { guildStore } from '../../guild-store';
import { type GuildMember, guildMemberStore } from '../guild-member-store';
import { GuildMemberRow } from './member-row';

const STORES = [guildStore, guildMemberStore];

/**
 * Shows the members in the given order, without sorting them. The player id is the key of a row,
 * so it must be unique within `members`. `measureKey` changes with the number of members, not with
 * their positions or contributions.
 */
export const GuildMemberList = ({ members }: { members: readonly GuildMember[] }) => (
  <PanelList measureKey={members.length}>
    {members.map((member) => (
      <GuildMemberRow key={member.playerId} member={member} />
    ))}
  </PanelList>
);

export const GuildMembersPage = observer(function GuildMembersPage() {
  const { t } = useTranslation();
  const { member } = t.ui.guild;
  // Stays below `useTranslation`, because hooks must not be skipped between renders.
  if (!FeatureGate.isEnabled(FeatureType.guild)) return renderFeatureLockedPage(t, FeatureType.guild);
  const { members } = guildMemberStore;
  return (
    <PageContainer stores={STORES}>
      <PageHeader title={member.label} headerClassName="guild-members-page-header" />
      <PageContent>
        {members.length ? <GuildMemberList members={members} /> : <EmptyState message={member.empty} />}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_GUILD} />
    </PageContainer>
  );
});
