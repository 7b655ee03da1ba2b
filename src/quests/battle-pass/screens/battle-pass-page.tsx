/*
 * Puts together the battle pass page from a rewards tab and one tab for each quest type. The
 * active tab decides three things at once: the content, the footer and the layout of the column.
 * Tab ids of quest tabs are the quest types themselves, so the page finds the type by asking
 * `tabsStore` which one is active.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  useTabs,
} from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { battlePassStore } from '../battle-pass-store';
import { BATTLE_PASS_COIN } from '../tables/battle-pass-levels';
import { BATTLE_PASS_QUEST_TYPES, type BattlePassQuestType } from '../tables/battle-pass-quests';
import { BattlePassQuestFooter, BattlePassQuestTab } from './battle-pass-quests';
import { BattlePassSeasonBar, BattlePassTracks } from './battle-pass-tracks';

const STORES = [battlePassStore];
const REWARDS = 'rewards';

const questTab = (type: BattlePassQuestType): TabDef => ({
  tab: type,
  // The type is part of the translation key, for example `dailyQuest` for `daily`, so a new quest
  // type also needs its own text.
  render: (t) => t.ui.battlePass[`${type}Quest`],
  // A function, so the current state of the store is read whenever the tab asks for it.
  attention: () => battlePassStore.attentionByType(type),
});

const BATTLE_PASS_TABS: readonly TabDef[] = [
  { tab: REWARDS, render: (t) => t.ui.word.rewards, attention: () => battlePassStore.passesAttention },
  ...BATTLE_PASS_QUEST_TYPES.map(questTab),
];

const COIN = [{ type: AssetType.item, cfgId: BATTLE_PASS_COIN }];

export const BattlePassPage = observer(function BattlePassPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: BATTLE_PASS_TABS });
  // Undefined while the rewards tab is active, which selects the tracks and the season bar below.
  // As `key` of the content, it makes React mount the content again on a change of tab.
  const type = BATTLE_PASS_QUEST_TYPES.find((questType) => tabsStore.isActive(questType));
  const content = type ? <BattlePassQuestTab type={type} /> : <BattlePassTracks />;
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.battlePass)}
        end={<ResourceBar assets={COIN} helpTips={t.ui.battlePass.helpTips} />}
        hasResourceBarEnd
      />
      <PageContent key={type} columnClassName={type ? 'flex flex-col gap-2' : 'flex h-full flex-col gap-2'}>
        {content}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />}>
        {type ? <BattlePassQuestFooter type={type} /> : <BattlePassSeasonBar />}
      </PageFooter>
    </PageContainer>
  );
});
