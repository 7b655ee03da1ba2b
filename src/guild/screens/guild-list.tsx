import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { SectionEntry } from '@/kit/section-entry';
import { VirtualList } from '@/kit/virtual-list';
import { PageContent } from '@/page';
import { ContentPlaceholder } from '@/page/content-placeholder';
import { useInfiniteScroll } from '@/page/use-infinite-scroll';
import { conditionStore } from '@/rules/condition-store';
import { ConditionList } from '@/rules/ui/condition-list';
import type { Guild } from '../guild';
import { GuildListPager } from '../guild-list-pager';
import { GuildService } from '../guild-service';
import { guildStore } from '../guild-store';
import { joinCond } from '../join-cond';
import { GuildBadgeIcon, GuildLevel, MemberCount } from './guild-facts';

const GuildListEntry = observer(function GuildListEntry({ guild }: { guild: Guild }) {
  const { t } = useTranslation();
  const { name, badge, memberCount, memberLimit } = guild;
  const cond = joinCond(guild);
  const open = conditionStore.satisfy(cond) && memberCount < memberLimit;
  return (
    <SectionEntry
      data-testid="guild-entry"
      title={<bdi>{name}</bdi>}
      subtitle={<GuildLevel guild={guild} />}
      className="pt-3 pb-2"
    >
      <div className="flex items-center gap-3">
        <GuildBadgeIcon badge={badge} className="size-14" />
        <div className="flex min-w-0 flex-1 flex-col gap-1 text-sm">
          <MemberCount count={memberCount} limit={memberLimit} />
          {cond && <ConditionList cond={cond} />}
        </div>
        {!guildStore.guildId && (
          <AsyncButton disabled={!open} onClick={() => GuildService.joinOrRefresh(guild)}>
            {t.ui.word.join}
          </AsyncButton>
        )}
      </div>
    </SectionEntry>
  );
});

export const GuildListView = observer(function GuildListView() {
  const { t } = useTranslation();
  const [pager] = useState(() => new GuildListPager());
  const { guilds, more, loading, loadMore } = pager;
  const onScroll = useInfiniteScroll({ count: guilds.length, more, loading, loadMore });
  return (
    <PageContent onScroll={onScroll} data-testid="guild-list">
      {!guilds.length && more && <ContentPlaceholder failed={!loading} retry={loadMore} />}
      {!guilds.length && !more && <EmptyState message={t.ui.guild.list.empty} />}
      <VirtualList>
        {guilds.map((guild) => (
          <GuildListEntry key={guild.id} guild={guild} />
        ))}
      </VirtualList>
      {guilds.length > 0 && loading && (
        <div className="relative h-10">
          <LoadingOverlay loading />
        </div>
      )}
    </PageContent>
  );
});
