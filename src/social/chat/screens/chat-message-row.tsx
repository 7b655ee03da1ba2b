/*
 * Renders one chat message with its avatar, author, age, actions and content. The channel and the
 * author decide the layout: own messages are mirrored and can offer deletion, while private
 * messages from others can offer translation. The content is either a share card or text, and a
 * translated message also shows its original below. The components observe the record, the stores
 * and the server clock, so a translation that arrives or a deadline that passes changes the row
 * without any action by its parent.
 */
import { Ellipsis, Languages, Trash2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { RichText } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { CircleButton, AsyncCircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { TranslatedOriginal } from '@/kit/translated-original';
import { DropdownActionMenu } from '@/page/dropdown-action-menu';
import { playerStore } from '@/player/player-store';
import { ChatChannel } from '@/proto-enums';
import { PlayerAvatarButton, PlayerNameLevel } from '../../player/player-entry';
import { isRealId } from '../../player/player-id';
import { PlayerText } from '../../player/player-text';
import { ShareCard } from '../../share/share-card';
import type { ChatRecord } from '../chat-record';
import { CHANNEL_COLORS, ChatRules } from '../chat-rules';
import { ChatService } from '../chat-service';
import { chatStore } from '../chat-store';
import { stripMentionTokens } from '../mentions';

interface ChatProps {
  chat: ChatRecord;
}

/** Only messages of the system can contain markup. */
const MessageText = ({ chat, text }: ChatProps & { text: string }) =>
  isRealId(chat.fromId) ? <PlayerText text={text} /> : <RichText tpl={text} />;

/** Shows the original text of a translated message. */
const ChatTranslationLine = observer(function ChatTranslationLine({ chat }: ChatProps) {
  // A message that consists only of mentions becomes empty here, and then there is no original
  // text worth showing.
  const original = stripMentionTokens(chat.message);
  if (!chat.translatedMessage || !original) return null;
  // The source language stored with the translation takes precedence, and the message's own
  // `locale` is used when it is empty.
  return <TranslatedOriginal sourceLocale={chat.sourceLocale || chat.locale}>{original}</TranslatedOriginal>;
});

/**
 * Offers deletion for as long as `ChatRules` permits it. `ChatMessageRow` renders this for own
 * messages only, so the check for the author happens there.
 */
const DeleteMenu = observer(function DeleteMenu({ chat }: ChatProps) {
  const { deleteMessage } = useTranslation().t.ui.chat;
  // Reading the clock during the render subscribes to it, so the menu disappears at the first tick
  // after the time limit. For a public message, the button is still there after 30 seconds and
  // gone after 31.
  if (!ChatRules.canDelete(chat, ServerClock.now)) return null;
  return (
    <DropdownActionMenu
      trigger={<CircleButton variant="ghost" size="sm" vectorIcon={Ellipsis} aria-label={deleteMessage} />}
      items={[{ icon: Trash2, label: deleteMessage, onClick: () => void ChatService.delete(chat) }]}
    />
  );
});

/**
 * Combines `isOwn` and `isPrivate` to choose what the header contains. A private chat leaves out
 * the author's name, and messages whose author has no real player id never show one.
 */
export const ChatMessageRow = observer(function ChatMessageRow({ chat }: ChatProps) {
  const { t } = useTranslation();
  const { fromId, channel } = chat;
  // Selects the mirrored layout and the delete menu, and excludes own messages from translation.
  const isOwn = fromId === playerStore.id;
  const isPrivate = channel === ChatChannel.PRIVATE;
  return (
    <div
      data-testid="chat-message"
      className={mergeClassNames('flex items-start gap-3 px-3 py-2', isOwn && 'flex-row-reverse')}
    >
      <PlayerAvatarButton
        playerId={fromId}
        context={{ chatMessage: chat.message }}
        mirror={isOwn}
        className="w-11"
      />
      <div className={mergeClassNames('flex min-w-0 flex-1 flex-col gap-0.5', isOwn && 'items-end')}>
        <div
          className={mergeClassNames(
            'flex max-w-full items-center gap-2 text-xs text-muted-foreground',
            isOwn && 'flex-row-reverse',
          )}
        >
          {!isPrivate && isRealId(fromId) && (
            <span className="min-w-0 text-sm text-foreground">
              <PlayerNameLevel id={fromId} />
            </span>
          )}
          <time className="shrink-0">{TimeFormat.formatPast(t, chat.createdAt)}</time>
          {isPrivate && !isOwn && chat.translatable && (
            <AsyncCircleButton
              size="sm"
              variant="ghost"
              vectorIcon={Languages}
              aria-label={t.ui.chat.translate}
              onClick={() => chatStore.translate([chat])}
            />
          )}
          {isOwn && <DeleteMenu chat={chat} />}
        </div>
        {chat.share ? (
          <ShareCard chat={chat} />
        ) : (
          <div
            className={mergeClassNames('player-words text-sm', isOwn && 'text-end', CHANNEL_COLORS[channel])}
          >
            {/* `bdi` adapts the text direction to the language of the message, but keeps the alignment. */}
            <bdi>
              <MessageText chat={chat} text={chat.displayMessage} />
            </bdi>
          </div>
        )}
        <ChatTranslationLine chat={chat} />
      </div>
    </div>
  );
});
