import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { guildStore } from '@/guild/guild-store';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { LogList } from '@/kit/log-list';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { ConnectionManager } from '@/net/connection-manager';
import { ContentPlaceholder } from '@/page/content-placeholder';
import { PageMain } from '@/page/page-container';
import { ChatChannel, ContactType } from '@/proto-enums';
import { contactStore } from '../../contact/contact-store';
import { useNewRecords } from '../../use-new-records';
import type { ChatRecord } from '../chat-record';
import { chatStore } from '../chat-store';
import { ChatChannelBar } from './channel-bar';
import { ChatInput } from './chat-input';
import { ChatMessageRow } from './chat-message-row';

/** Marks the chat as visible and loads new messages, as long as `active` is true. */
function useOpenChat(active: boolean) {
  const { connected } = resolve(ConnectionManager);
  const { hasNew, privateLoader, synced, view, viewing } = chatStore;
  useEffect(() => (active ? () => chatStore.setViewing(false) : undefined), [active]);
  // When the player leaves the social page on a wide screen, the chat in the side pane opens before the one on the page
  // closes. Closing sets `viewing` to false, so the open chat sets it again.
  useEffect(() => {
    if (active && !viewing) chatStore.setViewing(true);
  }, [active, viewing]);
  useEffect(() => {
    if (!active || !connected) return;
    if (!synced)
      chatStore.syncData().catch((error: unknown) => logger.warn('The chat could not be loaded', error));
    else if (hasNew) chatStore.reloadSoon();
  }, [active, connected, hasNew, synced, view]);
  // The list of conversations is visible in every channel, so it always needs new private messages.
  useNewRecords(
    privateLoader,
    active && connected && synced,
    () => void chatStore.loadNew(ChatChannel.PRIVATE),
  );
}

const idOf = (_: number, { id }: ChatRecord) => id;
const renderRow = (index: number, chat: ChatRecord) => (
  <div className={index ? 'fading-border-top' : ''}>
    <ChatMessageRow chat={chat} />
  </div>
);

const ChatMessages = observer(function ChatMessages() {
  const { chat, guild } = useTranslation().t.ui;
  const { view } = chatStore;
  if (view.channel === ChatChannel.GUILD && !guildStore.guild)
    return <EmptyState fill message={guild.notJoined} />;
  const chats = chatStore.chats.filter(
    ({ fromId }) => contactStore.contactType(fromId) !== ContactType.BLOCKED,
  );
  const { loaded, failed } = chatStore.currentChannel;
  if (!chats.length && !loaded)
    return (
      <div className="grid h-full place-items-center">
        <ContentPlaceholder failed={failed} retry={() => chatStore.loadNew(view.channel)} />
      </div>
    );
  if (!chats.length) return <EmptyState fill message={chat.messagesEmpty} />;
  return (
    <LogList
      key={`${view.channel} ${view.playerId}`}
      className={PANEL_CLASS}
      data={chats}
      computeItemKey={idOf}
      itemContent={renderRow}
      atBottomThreshold={5}
      increaseViewportBy={392}
    />
  );
});

export const ChatPanel = observer(function ChatPanel({ hidden }: { hidden: boolean }) {
  useOpenChat(!hidden);
  return (
    <PageMain
      hidden={hidden}
      className="min-h-0 flex-1"
      columnClassName="mx-auto flex h-full w-full max-w-page flex-col"
    >
      <div className="relative min-h-0 flex-1 px-3 pt-2 pb-3">
        <ChatMessages />
      </div>
      <ChatChannelBar />
      <ChatInput />
    </PageMain>
  );
});
