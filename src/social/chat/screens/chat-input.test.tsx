// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { deferred } from '@/core/deferred';
import { mount, settle, type } from '@/kit/testing/mount';
import { playerCache } from '../../player/player-cache';
import { ChatService } from '../chat-service';
import { chatStore } from '../chat-store';
import { ChatInput } from './chat-input';

vi.mock('../mentions', async (original) => ({
  ...(await original<object>()),
  // The order matters: 20008 is at index 0 and so selected at first, and one ArrowDown moves to
  // 20007 at index 1.
  recentAuthors: () => ['20008', '20007'],
}));

test('sends a message once if Enter is pressed twice, and keeps text that is typed during the request', async () => {
  // Stays pending until the test resolves it, so the second Enter and the later typing happen
  // while the request is still running.
  const sent = deferred<boolean>();
  const create = vi.spyOn(ChatService, 'create').mockReturnValue(sent.promise);
  const { find } = await mount(<ChatInput />);
  const field = find<HTMLTextAreaElement>('[data-testid="chat-text"]')!;
  const enter = () =>
    settle(() => field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true })));
  await type(field, 'Hello');
  // Player 7 belongs to the sent message and must leave the draft afterwards, while 8, added
  // during the request, must stay.
  await settle(() => chatStore.updateDraft({ mentioned: ['7'] }));
  await enter();
  await enter();
  expect(create).toHaveBeenCalledOnce();
  await type(field, 'Hello there');
  await settle(() => chatStore.updateDraft({ mentioned: ['7', '8'] }));
  await settle(() => sent.resolve(true));
  // Only the sent `Hello` is cut from the start of `Hello there`, so the space before `there`
  // remains.
  expect(field.value).toBe(' there');
  expect(chatStore.draft.mentioned).toEqual(['8']);
});

test('selects the first suggested player again when the list of suggestions changes', async () => {
  // Names equal ids here, so the search text `20007` matches just one of the two players.
  vi.spyOn(playerCache, 'getPlayer').mockImplementation((id) => ({ name: id }) as never);
  const { find } = await mount(<ChatInput />);
  const field = find<HTMLTextAreaElement>('[data-testid="chat-text"]')!;
  const press = (key: string) =>
    settle(() => field.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true })));
  await settle(() => chatStore.updateDraft({ text: '@20007', caret: 1, mentioned: [] }));
  await press('ArrowDown');
  // Moving the caret from 1 to 6 extends the search from nothing to `20007`, and the list shrinks
  // from two players to one. Index 1, selected by ArrowDown, would now point past its end.
  await settle(() => chatStore.updateDraft({ caret: 6 }));
  await press('Enter');
  expect(chatStore.draft.mentioned).toEqual(['20007']);
});

test('tells screen readers which suggested player is selected', async () => {
  const { find } = await mount(<ChatInput />);
  const field = find<HTMLTextAreaElement>('[data-testid="chat-text"]')!;
  // `ChatInput` renders the picker only while the chat is marked as visible.
  await settle(() => chatStore.setViewing(true));
  await settle(() => chatStore.updateDraft({ text: '@', caret: 1, mentioned: [] }));
  await settle(() => field.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowDown', bubbles: true })));
  const active = document.getElementById(field.getAttribute('aria-activedescendant')!);
  expect(active).toBe(find('[role=option][aria-selected=true]'));
  expect(active?.textContent).toContain('20007');
});

test('mentions a player whose name is chosen by a screen reader, which only clicks', async () => {
  const { find } = await mount(<ChatInput />);
  await settle(() => chatStore.setViewing(true));
  await settle(() => chatStore.updateDraft({ text: '@', caret: 1, mentioned: [] }));
  // `click()` sends no mousedown and its event has `detail` 0, so this reaches the pick in
  // `onClick`.
  await settle(() => find('[role=option]')!.click());
  expect(chatStore.draft.mentioned).toEqual(['20008']);
});

test('keeps the unsent text when the chat opens on another page', async () => {
  const { find, show } = await mount(<ChatInput />);
  await type(find<HTMLTextAreaElement>('[data-testid="chat-text"]')!, 'Hello');
  // Unmounts the input. The text survives because it is in `chatStore`, not in the component.
  await show(null);
  await show(<ChatInput />);
  expect(find<HTMLTextAreaElement>('[data-testid="chat-text"]')!.value).toBe('Hello');
});
