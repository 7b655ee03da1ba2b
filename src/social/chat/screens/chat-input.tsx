/*
 * Lays out the row in which a player writes a chat message: emoji button, mention button, text
 * field with chips and counter, and send button. It keeps no draft state of its own:
 * `useChatDraft` supplies the values and handlers, and the draft itself is in `chatStore`. Input
 * goes from the field through the hook into the store, and the changed store renders this
 * component again. The mention list is only drawn here, because the focus and the arrow keys stay
 * in the text field.
 */
import { AtSign, Send } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { InputCountBadge } from '@/kit/input-count-badge';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';
import { CHANNEL_COLORS, MAX_MESSAGE_LENGTH } from '../chat-rules';
import { chatStore } from '../chat-store';
import { EmojiPicker } from './emoji-picker';
import { MentionChip, MentionPicker, mentionOptionId } from './mention-picker';
import { useChatDraft } from './use-chat-draft';

/**
 * Has to be an observer, since `useChatDraft` reads `chatStore` during this render and the field
 * shows `draft.text` as its controlled value.
 */
export const ChatInput = observer(function ChatInput() {
  const { chat, word } = useTranslation().t.ui;
  const draft = useChatDraft();
  const { disable, view, viewing } = chatStore;
  // A hidden chat stays mounted and can hold an unfinished mention. Dropping the picker here also
  // unmounts its back button handler, which would otherwise catch the button for a list that
  // nobody sees.
  const picker = viewing ? draft.picker : null;
  // The chat on the page and the one in the side pane can be mounted together, so the option ids
  // need a prefix that differs between them.
  const pickerId = useId();
  return (
    <div className="flex items-end gap-2 px-3 pt-1 pb-3">
      <EmojiPicker disabled={draft.disabled} onPick={draft.insert} />
      {draft.offersMentions && (
        <CircleButton
          vectorIcon={AtSign}
          aria-label={chat.mentionOpen}
          disabled={!draft.canStartMention}
          onClick={draft.startMention}
        />
      )}
      <div className="relative min-w-0 flex-1">
        {picker && <MentionPicker id={pickerId} {...picker} />}
        {draft.mentioned.length > 0 && (
          <div className="flex flex-wrap gap-1 pb-1">
            {draft.mentioned.map((id) => (
              <MentionChip key={id} playerId={id} onRemove={() => draft.dropMention(id)} />
            ))}
          </div>
        )}
        <TextareaAutoSize
          ref={draft.fieldRef}
          aria-label={chat.label}
          // The arrow keys select a player while the focus stays here, so screen readers need a link to this player.
          aria-activedescendant={
            picker?.playerIds.length ? mentionOptionId(pickerId, picker.selected) : undefined
          }
          data-testid="chat-text"
          maxLength={MAX_MESSAGE_LENGTH}
          maxRows={4}
          showCount={false}
          disabled={draft.guildless}
          className={mergeClassNames('min-h-10', CHANNEL_COLORS[view.channel])}
          value={draft.text}
          onInput={draft.onInput}
          onChange={({ target }) => draft.saveInput(target)}
          onSelect={draft.moveCaret}
          onKeyDown={draft.onKeyDown}
        />
        {draft.width > 0 && (
          <InputCountBadge
            current={draft.width}
            max={MAX_MESSAGE_LENGTH}
            className="absolute end-1.5 bottom-0.5"
          />
        )}
      </div>
      <AsyncButton
        size="icon"
        variant="outline"
        data-testid="chat-send"
        disabled={draft.disabled}
        loading={draft.sending}
        onClick={draft.send}
      >
        <ScreenReaderText>{word.send}</ScreenReaderText>
        {draft.disabled ? disable : <Send aria-hidden className="size-5 rtl:-scale-x-100" />}
      </AsyncButton>
    </div>
  );
});
