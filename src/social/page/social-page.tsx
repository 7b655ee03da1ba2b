/*
 * Renders the social page with its chat, mail and friends tabs. `SocialPage` creates one tabs
 * store and hands it to both halves: the header derives its title and help texts from the active
 * tab, and the content uses it to decide what is mounted and what is hidden. Both halves are
 * observers, so a tab change in the store re-renders them together.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  FooterHelpTip,
  KeepAliveGate,
  PageContainer,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  TabPanel,
  type TabsStore,
  renderTabContent,
  useLazyTabMount,
  useTabs,
} from '@/page';
import { ContactType } from '@/proto-enums';
import { ChatPanel } from '../chat/screens/chat-panel';
import { ContactList, ContactListFooter } from '../contact/screens/contact-list';
import { MailTab } from '../mail/screens/mail-tab';
import { SOCIAL_TABS } from './social-tabs';

interface SocialProps {
  tabsStore: TabsStore;
}

const SocialHeader = observer(function SocialHeader({ tabsStore }: SocialProps) {
  const { t } = useTranslation();
  const { tab, defs } = tabsStore;
  // The label in the tab definitions wins. The general social label is used only when that lookup
  // gives null or undefined.
  const title = renderTabContent(defs, tab, t) ?? t.ui.main.tabs.social;
  // Friends leaves here, so the code below treats a tab that isn't chat as mail. A fourth tab
  // would get the mail class and the mail help texts unless it is handled before this point.
  if (tab === 'friends') return <PageHeader title={title} headerClassName="contact-page-header" />;
  const chat = tab === 'chat';
  return (
    <PageHeader
      title={title}
      // Chat and mail need the space, so remove the minimum height of the header.
      headerClassName={`${chat ? 'chat' : 'mail'}-page-header min-h-0!`}
      hasHelpTipEnd
      end={<FooterHelpTip texts={chat ? t.ui.chat.rules : t.ui.mail.helpTips} />}
    />
  );
});

/** Mounts the content of a tab when it opens for the first time, and then keeps it. */
const SocialTabContent = observer(function SocialTabContent({ tabsStore }: SocialProps) {
  // After a switch from chat to mail, both are in this set: the chat panel stays in the tree with
  // `hidden` set and keeps its React state. The footer of the friends list works differently and
  // is rendered only while that tab is active.
  const mounted = useLazyTabMount(tabsStore.tab);
  return (
    <>
      {mounted.has('chat') && <ChatPanel hidden={tabsStore.isHidden('chat')} />}
      {mounted.has('mail') && <MailTab hidden={tabsStore.isHidden('mail')} />}
      <TabPanel tabsStore={tabsStore} tab="friends" data-perf-ready="social-contacts">
        <ContactList type={ContactType.FRIEND} />
      </TabPanel>
      <PageFooter hideBack defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />}>
        {tabsStore.isActive('friends') && <ContactListFooter type={ContactType.FRIEND} />}
      </PageFooter>
    </>
  );
});

export function SocialPage() {
  const tabsStore = useTabs({ defs: SOCIAL_TABS, identity: ROUTES.TAB_SOCIAL });
  return (
    <PageContainer>
      <SocialHeader tabsStore={tabsStore} />
      <KeepAliveGate>
        <SocialTabContent tabsStore={tabsStore} />
      </KeepAliveGate>
    </PageContainer>
  );
}

/** Shows the social page next to another page, on wide screens. */
const SocialPane = ({ tabsStore }: SocialProps) => (
  <>
    <SocialHeader tabsStore={tabsStore} />
    <SocialTabContent tabsStore={tabsStore} />
  </>
);

export const socialPane = { Content: SocialPane, defs: SOCIAL_TABS };
