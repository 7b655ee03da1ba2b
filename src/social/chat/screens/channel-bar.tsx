/*
 * Draws the bar above the chat: a title for the selected view, a button for each group channel,
 * and a scrollable row of private conversations. The selected view lives in the chat store.
 * Buttons write it there on a click, and the title and all buttons read it back, so none of them
 * keeps a selection of its own. The bar gathers the partners and the player's last message and
 * hands them to the row as plain values, which decide when the row scrolls.
 */
import { Eraser } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { guildStore } from '@/guild/guild-store';
import { HeroRules } from '@/hero/hero-rules';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { Separator } from '@/kit/separator';
import { ScrollHintButtons } from '@/page/scroll-hint-buttons';
import { useTabScroll } from '@/page/use-tab-scroll';
import { playerStore } from '@/player/player-store';
import { ChatChannel } from '@/proto-enums';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { PlayerLevel } from '../../player/player-badges';
import { playerCache } from '../../player/player-cache';
import { PlayerName } from '../../player/player-entry';
import { isRealId } from '../../player/player-id';
import { CHANNEL_COLORS, ChatRules } from '../chat-rules';
import { ChatService } from '../chat-service';
import { type ChatView, chatStore } from '../chat-store';
import { GROUP_CHANNELS } from '../group-channels';

/**
 * Title of a private conversation. The button for clearing it appears only for real player ids.
 */
const PrivateTitle = observer(function PrivateTitle({ playerId }: { playerId: string }) {
  const { clearConversation, clearConversationConfirm } = useTranslation().t.ui.chat;
  // The conversation is cleared only from the callback of the dialog, so a click on the eraser
  // alone deletes nothing.
  const openConfirmation = () =>
    openConfirmDialog(() => ChatService.clearConversation(playerId), {
      title: clearConversation,
      text: clearConversationConfirm,
    });
  return (
    <>
      <span className="truncate">
        <PlayerName id={playerId} />
      </span>
      <PlayerLevel level={playerCache.getPlayer(playerId).level} />
      {isRealId(playerId) && (
        <CircleButton
          size="sm"
          vectorIcon={Eraser}
          aria-label={clearConversation}
          onClick={openConfirmation}
        />
      )}
    </>
  );
});

const ChatTitle = observer(function ChatTitle() {
  const { t } = useTranslation();
  const { channel, playerId } = chatStore.view;
  // False in other channels, and undefined without a guild. In both cases the title falls back to
  // the translated channel name.
  const guild = channel === ChatChannel.GUILD && guildStore.guild?.name;
  return (
    <span className={mergeClassNames('flex max-w-60 items-center gap-2', CHANNEL_COLORS[channel])}>
      {playerId ? (
        <PrivateTitle playerId={playerId} />
      ) : (
        <bdi className="truncate">#{guild || ChatRules.channelName(t, channel)}</bdi>
      )}
    </span>
  );
});

interface ViewButtonProps {
  view: ChatView;
  /** Shown below the icon. */
  name: string;
  /**
   * Shows the red dot. It also makes the name bold, but not while the button is active.
   */
  attention: boolean;
  children: ReactNode;
}

/**
 * The common button for group channels and conversations. A player id in the view makes it a
 * conversation, which fixes its width and sets its test id.
 */
const ViewButton = observer(function ViewButton({ view, name, attention, children }: ViewButtonProps) {
  // Both fields are needed: all conversations share the private channel and differ only in the
  // player, while group channels have no player id and differ only in the channel.
  const active = chatStore.view.channel === view.channel && chatStore.view.playerId === view.playerId;
  return (
    <button
      type="button"
      aria-pressed={active}
      data-state={active ? 'active' : 'inactive'}
      data-testid={view.playerId ? 'conversation' : 'chat-channel'}
      className={mergeClassNames(
        'flex shrink-0 flex-col items-center gap-0.5 px-0.5',
        // Long player names are cut off. Channel names aren't.
        view.playerId ? 'w-14' : 'min-w-14',
      )}
      onClick={() => chatStore.selectView(view)}
    >
      <span
        className={mergeClassNames(
          'relative size-10 rounded-full border-2',
          active ? ['border-current bg-black/40', CHANNEL_COLORS[view.channel]] : 'border-panel-border',
        )}
      >
        <span
          className={mergeClassNames(
            'grid size-full place-items-center overflow-hidden rounded-full',
            !active && 'opacity-70',
          )}
        >
          {children}
        </span>
        <AttentionDot value={attention} />
      </span>
      <bdi
        className={mergeClassNames(
          'w-full truncate text-center text-2xs text-outline',
          active ? 'text-foreground' : attention ? 'font-bold' : 'text-foreground/80',
        )}
      >
        {name}
      </bdi>
    </button>
  );
});

const ChannelButton = observer(function ChannelButton({
  channel,
  icon: ChannelIcon,
}: (typeof GROUP_CHANNELS)[number]) {
  const { t } = useTranslation();
  // The guild button shows the guild's own badge if there is one. Otherwise, like the public
  // channel, it uses the icon from the channel list.
  const badge = channel === ChatChannel.GUILD ? guildStore.guild?.badge : undefined;
  return (
    <ViewButton
      view={{ channel }}
      name={ChatRules.channelName(t, channel)}
      attention={chatStore.channelAttention(channel)}
    >
      {badge ? (
        <Icon icon={`guild-badge-${badge}`} className="w-7" />
      ) : (
        <ChannelIcon aria-hidden className="size-5" />
      )}
    </ViewButton>
  );
});

const ConversationButton = observer(function ConversationButton({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  // The cache is read inside the observer, so each button renders again by itself when the data of
  // its player changes.
  const { avatarId, name, deleted } = playerCache.getPlayer(playerId);
  return (
    <ViewButton
      view={{ channel: ChatChannel.PRIVATE, playerId }}
      name={deleted ? t.ui.player.deleted : name}
      attention={chatStore.conversationAttention(playerId)}
    >
      <Icon icon={HeroRules.icon(avatarId)} />
    </ViewButton>
  );
});

interface ConversationRowProps {
  /** Ids of the other players, latest conversation first. */
  partners: readonly string[];
  /**
   * Undefined while a group channel is selected. The row then has no active button, and an empty
   * string stands for "none".
   */
  open?: string;
  /** Id of the player's last message in the open conversation. */
  lastSent?: string;
}

/** Keeps the open conversation in view, but doesn't scroll when messages of others change the order. */
function ConversationRow({ partners, open = '', lastSent }: ConversationRowProps) {
  // The scrolling and the hint buttons both work on this element, so it must be the one that
  // overflows, not the frame around it.
  const listRef = useRef<HTMLDivElement>(null);
  // Scroll again if the open conversation has moved: when the player has sent a message, or when the other
  // conversations have loaded.
  const { hints, onScroll } = useTabScroll(listRef, open, `${partners.length > 1} ${lastSent}`);
  return (
    <div className="relative ms-1 min-w-0 flex-1 border-s border-panel-border">
      <div ref={listRef} onScroll={onScroll} className="no-scrollbar flex overflow-x-auto px-1 pt-1">
        {partners.map((id) => (
          <ConversationButton key={id} playerId={id} />
        ))}
      </div>
      <ScrollHintButtons listRef={listRef} hints={hints} />
    </div>
  );
}

/**
 * Reads everything observable here, because the row itself is no observer and updates only through
 * its props.
 */
export const ChatChannelBar = observer(function ChatChannelBar() {
  const { playerId } = chatStore.view;
  const partners = chatStore.conversations.map((conversation) => conversation.playerId);
  // A conversation that was just opened may have no messages yet, so the store doesn't list it. It
  // still needs a button, and gets one at the end. The array is a fresh copy from map, so the push
  // doesn't touch the store.
  if (playerId && !partners.includes(playerId)) partners.push(playerId);
  // Looks only at the open conversation. If the player's last message changes from id 9 to id 12,
  // the row's scroll key goes from "true 9" to "true 12" and the row scrolls. A message from the
  // partner leaves the key as it is.
  const lastSent = playerId && chatStore.chats.findLast(({ fromId }) => fromId === playerStore.id)?.id;
  return (
    <>
      <Separator>
        <ChatTitle />
      </Separator>
      <div className="flex items-center px-2 pt-1">
        {GROUP_CHANNELS.map((entry) => (
          <ChannelButton key={entry.channel} {...entry} />
        ))}
        {partners.length > 0 && <ConversationRow partners={partners} open={playerId} lastSent={lastSent} />}
      </div>
    </>
  );
});
