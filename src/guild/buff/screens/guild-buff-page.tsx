/*
 * Shows the guild buffs of one class at a time, with a tab for each class. The active tab selects
 * the class, which then decides both the rows taken from the buff table and what the reset button
 * acts on. Each row reads its own level from the buff store, so the page itself handles no levels.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  useTabs,
} from '@/page';
import { CLASS_TYPE_LIST, type ClassType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { GUILD_CURRENCIES, GuildConfig } from '../../tables/guild-config';
import { guildBuffStore } from '../guild-buff-store';
import { GuildBuffConfig } from '../guild-buff-table';
import { openGuildBuffResetDialog } from './guild-buff-reset-dialog';
import { GuildBuffRow } from './guild-buff-row';

const STORES = [guildBuffStore];
/**
 * One tab per class, with the class value itself as the tab id, so the active tab can be matched
 * to a class again.
 */
const TABS: readonly TabDef[] = CLASS_TYPE_LIST.map((type) => ({
  tab: type,
  // The label is looked up at render time and not stored in this constant, so it follows the
  // language of the `t` passed in.
  render: (t) => t.enum.classType[type],
}));

export const GuildBuffPage = observer(function GuildBuffPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: TABS, identity: ROUTES.TABS_GUILD_BUFF });
  // Searching the class list gives a typed class back from the tab state. If no tab is active, the
  // first class is used, so there are always rows to show.
  const classType: ClassType =
    CLASS_TYPE_LIST.find((type) => tabsStore.isActive(type)) ?? CLASS_TYPE_LIST[0]!;
  // Only for display on the button. The dialog builds its own price from the same config entry.
  const fee = new AssetList(resolve(GuildConfig).cfg.buffResetCost);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        hideTitle
        title={t.ui.guild.buff.label}
        end={<ResourceBar assets={GUILD_CURRENCIES} helpTips={t.ui.guild.buff.helpTips} />}
        hasResourceBarEnd
        headerClassName="guild-buff-page-header"
      />
      <PageContent columnClassName="flex flex-col gap-2">
        {resolve(GuildBuffConfig)
          .cfgByClassType(classType)
          .map((cfg) => (
            <GuildBuffRow key={cfg.id} cfg={cfg} />
          ))}
      </PageContent>
      <PageFooter
        defaultHref={ROUTES.TAB_HOME}
        tabs={<ScrollableTabs tabsStore={tabsStore} />}
        end={
          <AsyncButton variant="outline" onClick={() => openGuildBuffResetDialog(classType)}>
            <AssetCostList assets={fee.cost} />
            {t.ui.word.reset}
          </AsyncButton>
        }
      />
    </PageContainer>
  );
});
