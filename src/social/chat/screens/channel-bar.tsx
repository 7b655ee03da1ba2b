import { Earth, Eraser, Shield } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { HeroRules } from '@/hero/hero-rules';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { Separator } from '@/kit/separator';
import { ChatChannel } from '@/proto-enums';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { AttentionDot } from '@/attention/attention-dots';
import { guildLinks } from '../../player/guild-links';
import { PlayerLevel } from '../../player/player-badges';
import { playerCache } from '../../player/player-cache';
import { PlayerName } from '../../player/player-entry';
import { isRealId } from '../../player/player-id';
import { CHANNEL_COLORS, ChatRules } from '../chat-rules';
import { ChatService } from '../chat-service';
import { chatStore } from '../chat-store';

const PrivateTitle = observer(function PrivateTitle({ playerId }: { playerId: string }) {
  const { clearConversation, clearConversationConfirm } = useTranslation().t.ui.chat;
  const ask = () =>
    openConfirmDialog(
      () => ChatService.clearConversation(playerId),
      clearConversationConfirm,
      null,
      clearConversation,
    );
  return (
    <>
      <span className="truncate">
        <PlayerName id={playerId} />
      </span>
      <PlayerLevel level={playerCache.getPlayer(playerId).level} />
      {isRealId(playerId) && (
        <CircleButton size="sm" vectorIcon={Eraser} aria-label={clearConversation} onClick={ask} />
      )}
    </>
  );
});

/** What is being read and written. */
const ChatTitle = observer(function ChatTitle() {
  const { t } = useTranslation();
  const { channel, playerId } = chatStore.view;
  const guild = channel === ChatChannel.GUILD && guildLinks.ownGuild()?.name;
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

const OPEN_CHANNELS = [
  { channel: ChatChannel.PUBLIC, icon: Earth },
  { channel: ChatChannel.GUILD, icon: Shield },
] as const;

const ChannelButton = observer(function ChannelButton({
  channel,
  icon: ChannelIcon,
}: (typeof OPEN_CHANNELS)[number]) {
  const { t } = useTranslation();
  const active = chatStore.view.channel === channel;
  const badge = channel === ChatChannel.GUILD ? guildLinks.ownGuild()?.badge : undefined;
  const name = ChatRules.channelName(t, channel);
  return (
    <Button
      size="sm"
      variant={active ? 'default' : 'outline'}
      aria-pressed={active}
      aria-label={name}
      className="shrink-0"
      onClick={() => chatStore.setView({ channel })}
    >
      {badge ? (
        <Icon icon={`guild-badge-${badge}`} className="w-5" />
      ) : (
        <ChannelIcon aria-hidden className="size-4" />
      )}
      {name}
      <AttentionDot value={chatStore.channelAttention(channel)} />
    </Button>
  );
});

const ConversationButton = observer(function ConversationButton({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const active = chatStore.view.playerId === playerId;
  const { avatarId, name, deleted } = playerCache.getPlayer(playerId);
  return (
    <button
      type="button"
      aria-pressed={active}
      aria-label={deleted ? t.ui.player.deleted : name}
      data-testid="conversation"
      className={mergeClassNames(
        'relative size-10 shrink-0 rounded-full border-2',
        active ? 'border-fuchsia-300' : 'border-panel-border opacity-70',
      )}
      onClick={() => chatStore.setView({ channel: ChatChannel.PRIVATE, playerId })}
    >
      <span className="block size-full overflow-hidden rounded-full">
        <Icon icon={HeroRules.icon(avatarId)} />
      </span>
      <AttentionDot value={chatStore.conversationAttention(playerId)} />
    </button>
  );
});

/** The channels, and the players with whom the player has talked. */
export const ChatChannelBar = observer(function ChatChannelBar() {
  const { playerId } = chatStore.view;
  const partners = chatStore.conversations.map((conversation) => conversation.playerId);
  if (playerId && !partners.includes(playerId)) partners.push(playerId);
  return (
    <>
      <Separator>
        <ChatTitle />
      </Separator>
      <div className="no-scrollbar flex items-center gap-2.5 overflow-x-auto px-3 pt-2 pb-1">
        {OPEN_CHANNELS.map((entry) => (
          <ChannelButton key={entry.channel} {...entry} />
        ))}
        {partners.map((id) => (
          <ConversationButton key={id} playerId={id} />
        ))}
      </div>
    </>
  );
});
