/*
 * Builds the guild boss page from the guild store and the boss table. The current boss id limits
 * which bosses are listed, and each row decides for itself whether it shows a fight or a reward.
 * Players without a guild get a message in place of the list, while header and footer stay the
 * same. The footer holds the switch for skipping battles with the attack lineup.
 */
import { observer } from 'mobx-react-lite';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { VirtualList } from '@/kit/virtual-list';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { LineupType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { guildStore } from '../../guild-store';
import { GUILD_CURRENCIES } from '../../tables/guild-config';
import { GuildBossConfig } from '../guild-boss-table';
import { GuildBossEntry } from './guild-boss-entry';

/**
 * Created once outside the component, so the container gets the same array on every render.
 */
const STORES = [guildStore];

/** Lists the current boss, then the defeated bosses. */
export const GuildBossPage = observer(function GuildBossPage() {
  const { boss, notJoined } = useTranslation().t.ui.guild;
  // The id of the current boss doubles as the guild's progress. It limits the list and is also the
  // list's `measureKey`, so the key changes when a new boss moves the rows.
  const level = guildStore.boss.cfgId;
  return (
    <PageContainer lowScreenSidebar="both" stores={STORES}>
      <PageHeader
        hideTitle
        title={boss.label}
        end={<ResourceBar assets={GUILD_CURRENCIES.slice(0, 2)} helpTips={boss.helpTips} />}
        hasResourceBarEnd
        headerClassName="guild-boss-page-header"
      />
      <PageContent>
        {/* Quests also open this page for players without a guild. */}
        {!guildStore.guildId ? (
          <EmptyState message={notJoined} />
        ) : (
          <VirtualList measureKey={level}>
            {resolve(GuildBossConfig)
              .bossesUpTo(level)
              .map((cfg) => (
                <GuildBossEntry key={cfg.id} cfg={cfg} />
              ))}
          </VirtualList>
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <div className="flex justify-center">
          <SkipBattleToggle id="guild-boss-skip-battle" label={boss.skipBattle} team={LineupType.attack} />
        </div>
      </PageFooter>
    </PageContainer>
  );
});
