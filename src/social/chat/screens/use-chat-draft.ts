/*
 * Connects the chat's text field to the draft in `chatStore` and adds mentions and sending. Typing
 * and caret moves are written to the store, and each render derives the mention query, the
 * matching players and the full message from it. Changes made by code, such as an emoji or a
 * picked player, go through `edit`, which also restores focus and caret. Only the selected option,
 * the field reference and the composing flag are local, so the draft outlives the component.
 */
import { type InputEvent, type KeyboardEvent, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { eventBus } from '@/core/event-bus';
import { displayWidth, removeSentText, truncateToWidth } from '@/core/texts';
import { guildStore } from '@/guild/guild-store';
import { currentTranslation } from '@/i18n-shared';
import { useAsyncAction } from '@/kit/use-async-action';
import { playerStore } from '@/player/player-store';
import { ChatChannel } from '@/proto-enums';
import { playerCache } from '../../player/player-cache';
import { MAX_MESSAGE_LENGTH } from '../chat-rules';
import { ChatService } from '../chat-service';
import { chatStore } from '../chat-store';
import * as mentions from '../mentions';

/**
 * With three players mentioned, `canMention` turns false: no query is looked up, and the picker
 * stays closed.
 */
const MAX_MENTIONS = 3;

/**
 * The search compares against this name, so deleted players are found by their translated label
 * instead of their old name.
 */
const nameOf = (id: string) => {
  const { deleted, name } = playerCache.getPlayer(id);
  return deleted ? currentTranslation.t.ui.player.deleted : name;
};

/** The text input of the chat, with mentions. Call this hook in an observer component. */
export function useChatDraft() {
  const fieldRef = useRef<HTMLTextAreaElement>(null);
  /**
   * Whether the keyboard is still composing a word (`isComposing`). Until the word is finished, the keyboard overwrites
   * all other changes to the text. Phone keyboards compose every word.
   */
  const composing = useRef(false);
  const { view, draft, disable } = chatStore;
  const { channel } = view;
  const { mentioned } = draft;

  const guildless = channel === ChatChannel.GUILD && !guildStore.guild;
  const offersMentions = channel !== ChatChannel.PRIVATE && !guildless;
  const canMention = offersMentions && mentioned.length < MAX_MENTIONS;
  // Null means that no mention is being typed at the caret. A query with empty text is different:
  // it opens the picker with every candidate.
  const query = canMention ? mentions.findMentionQuery(draft.text, draft.caret) : null;
  const search = query?.query.trim().toLowerCase() ?? '';
  const candidates = query
    ? mentions
        .recentAuthors(chatStore.chats, playerStore.id)
        .filter((id) => !mentioned.includes(id) && nameOf(id).toLowerCase().includes(search))
    : [];
  // When the list of players changes, select its first player.
  const listKey = `${search} ${candidates.length}`;
  // The selection is stored with the list it was made for. If the search goes from empty with two
  // matches to `20007` with one, the key changes from ` 2` to `20007 1`.
  const [{ key, selected }, select] = useState({ key: listKey, selected: 0 });
  // Setting state during the render makes React repeat it at once, so an index from the longer
  // list is never shown or picked.
  if (key !== listKey) select({ key: listKey, selected: 0 });
  // This is what is sent and measured, so mentions use up part of the length limit, too.
  const message = mentions.joinMentionsAndText(mentioned, draft.text);

  function onInput({ currentTarget, nativeEvent }: InputEvent<HTMLTextAreaElement>) {
    composing.current = nativeEvent.isComposing;
    saveInput(currentTarget);
  }
  const saveInput = ({ value, selectionStart }: HTMLTextAreaElement) =>
    chatStore.updateDraft({ text: truncateToWidth(value, MAX_MESSAGE_LENGTH), caret: selectionStart });

  // Replaces the text from code and puts the caret at `caret`, an index into the new text.
  function edit(text: string, caret: number) {
    if (composing.current) {
      // Removing the focus makes the keyboard finish the word. `flushSync` renders this word before the draft changes
      // again below: otherwise, the input would ignore that change.
      flushSync(() => fieldRef.current?.blur());
      fieldRef.current?.focus();
      composing.current = false;
    }
    chatStore.updateDraft({ text: truncateToWidth(text, MAX_MESSAGE_LENGTH), caret });
    // Waits for the next frame, when the field contains the new text. Set earlier, the caret would
    // be placed in the old text.
    requestAnimationFrame(() => {
      fieldRef.current?.focus();
      fieldRef.current?.setSelectionRange(caret, caret);
    });
  }
  // Prefers the real caret of the field. The draft's copy serves when no field is mounted, and
  // `closePicker` can move it away from the real one.
  const caretNow = () => fieldRef.current?.selectionStart ?? draft.caret;

  // Inserting `XY` at 2 in `abcd` gives `abXYcd` with the caret at 4. Positions count UTF-16
  // units, so `😀` moves the caret by 2.
  function insert(addedText: string) {
    const at = caretNow();
    edit(draft.text.slice(0, at) + addedText + draft.text.slice(at), at + addedText.length);
  }
  function startMention() {
    if (!canMention || mentions.hasMentionQuery(draft.text)) return;
    const { text, caret } = mentions.insertMentionAt(draft.text, caretNow());
    edit(text, caret);
  }
  // Turns the typed query into a chip: the query leaves the text and the id joins `mentioned`.
  function pick(id: string) {
    if (!query) return;
    const { text, caret } = mentions.removeMentionQuery(draft.text, query);
    chatStore.updateDraft({ mentioned: [...mentioned, id] });
    edit(text, caret);
  }
  // Moves only the draft's caret in front of the `@`, which ends the query. The text and the
  // visible caret stay as they are.
  const closePicker = () => query && chatStore.updateDraft({ caret: query.atIndex });

  // Sends the message as it was in the render that started the action. `draft` and `mentioned`
  // keep those values during the request, and `chatStore.draft` holds what the player has changed
  // since.
  const [sending, send] = useAsyncAction(async () => {
    const { max, min } = currentTranslation.t.ui.chat.message;
    const width = displayWidth(message);
    if (width < 1) return eventBus.emit('notifier', 'error', min(1));
    if (width > MAX_MESSAGE_LENGTH) return eventBus.emit('notifier', 'error', max(MAX_MESSAGE_LENGTH));
    // If the message wasn't created, the draft stays complete for another attempt.
    if (!(await ChatService.create(message, channel, view.playerId))) return;
    const now = chatStore.draft;
    // Example: `Hello` was sent and the field now has `Hello there` with the caret at 11. The text
    // becomes ` there`, and the caret 11 + 6 - 11 = 6. A caret at 2 would give -3, hence the lower
    // bound of 0.
    const text = removeSentText(now.text, draft.text);
    chatStore.updateDraft({
      text,
      caret: Math.max(0, now.caret + text.length - now.text.length),
      mentioned: now.mentioned.filter((id) => !mentioned.includes(id)),
    });
  });

  function onKeyDown(event: KeyboardEvent) {
    // While the keyboard composes a word, arrow keys, Enter and Escape are for its suggestions.
    if (event.nativeEvent.isComposing || event.keyCode === 229) return;
    // Undefined for other keys. The length is added before the modulo so that ArrowUp wraps
    // around: with two players and index 0, (0 - 1 + 2) % 2 = 1.
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (candidates.length && step)
      select({ key: listKey, selected: (selected + step + candidates.length) % candidates.length });
    else if (candidates.length && event.key === 'Enter') pick(candidates[selected]!);
    else if (query && event.key === 'Escape') closePicker();
    else if (event.key !== 'Enter') return;
    else if (!disable && !guildless) void send();
    // Reached by handled keys and by every Enter, even while sending is disabled, so Enter never
    // adds a line break.
    event.preventDefault();
  }

  return {
    fieldRef,
    text: draft.text,
    width: displayWidth(message),
    guildless,
    disabled: disable > 0 || guildless,
    offersMentions,
    canStartMention: canMention && !mentions.hasMentionQuery(draft.text),
    mentioned,
    dropMention: (id: string) =>
      chatStore.updateDraft({ mentioned: mentioned.filter((each) => each !== id) }),
    picker: query && { playerIds: candidates, selected, onPick: pick, onClose: closePicker },
    saveInput,
    onInput,
    moveCaret: () => chatStore.updateDraft({ caret: caretNow() }),
    insert,
    startMention,
    sending,
    send,
    onKeyDown,
  };
}
