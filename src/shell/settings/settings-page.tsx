/*
 * Renders the settings page: the tab store picks a tab, and its name then selects the title, the
 * header, the stores passed to the container and the content component. The tab definitions and
 * the content map are separate lists joined by the tab name, so a new tab needs an entry in both.
 * The attention functions are passed uncalled, to be evaluated where the tabs are shown.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { navigateTo } from '@/core/navigation';
import { ownEntry } from '@/core/own-entry';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  usePageLocation,
  useTabs,
} from '@/page';
import { playerStore } from '@/player/player-store';
import { VipPanel } from '@/player/vip/ui/vip-panel';
import { AssetType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { SettingsAccountTab } from '../account/settings-account-tab';
import { AppUpdatePanel } from '../update/app-update-panel';
import { accountAttention, updateAttention, vipAttention } from './settings-attention';
import { SettingsPlayerTab } from './settings-player-tab';
import { SystemSettingsPanel } from './system-settings-panel';

const SETTINGS_TAB_DEFS: TabDef[] = [
  { tab: 'player', render: (t) => t.ui.settings.player.label },
  { tab: 'vip', render: (t) => t.ui.settings.vip.label, attention: vipAttention },
  {
    tab: 'account',
    render: (t) => t.ui.settings.account.label,
    attention: accountAttention,
    attentionKey: attentionKeys.guestAccountBind,
  },
  { tab: 'system', render: (t) => t.ui.settings.system.label },
  { tab: 'update', render: (t) => t.ui.settings.update.label, attention: updateAttention },
];

/**
 * Kept outside the component so that each render passes the same array, not a new one that would
 * look like a change.
 */
const PLAYER = [playerStore];

/**
 * The player and system tabs bring their own `PageContent`; this wrapper supplies it for the
 * update panel.
 */
const UpdateTab = () => (
  <PageContent>
    <AppUpdatePanel />
  </PageContent>
);

const CONTENTS: Record<string, ComponentType> = {
  player: SettingsPlayerTab,
  vip: VipPanel,
  account: SettingsAccountTab,
  system: SystemSettingsPanel,
  update: UpdateTab,
};

export const SettingsPage = observer(function SettingsPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: SETTINGS_TAB_DEFS });
  const { queries } = usePageLocation(ROUTES.TABS_SETTINGS);
  const { tab } = tabsStore;

  // Old links to the language settings contain a tab that no longer exists.
  useEffect(() => {
    // After the redirect the tab is `system`, so this check also keeps the effect from navigating
    // again.
    if (queries.getString('tab') !== 'translation') return;
    // Keeps the other parameters of the link. `tab` is set after the spread and so wins:
    // `tab=translation&x=1` becomes `tab=system&x=1`.
    const query = Object.fromEntries(queries.raw);
    void navigateTo(ROUTES.TABS_SETTINGS, { ...query, tab: 'system', action: 'replace' });
  }, [queries]);

  // A tab name without a definition, such as one from an old link, gets the general settings title
  // instead of an error.
  const title = SETTINGS_TAB_DEFS.find((def) => def.tab === tab)?.render(t, true) ?? t.ui.word.settings;
  // Can be empty for an unknown tab; the page then shows an empty `PageContent` and keeps its
  // header and footer.
  const Content = ownEntry(CONTENTS, tab);
  return (
    <PageContainer stores={tab === 'player' || tab === 'vip' ? PLAYER : undefined}>
      {tab === 'vip' ? (
        <PageHeader title={title} end={<ResourceBar assets={[AssetType.diamond]} />} hasResourceBarEnd />
      ) : (
        <PageHeader hideTitle title={title} />
      )}
      {Content ? <Content /> : <PageContent />}
      <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />} />
    </PageContainer>
  );
});
