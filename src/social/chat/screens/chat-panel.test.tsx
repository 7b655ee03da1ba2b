// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest';
import { provide } from '@/core/container';
import { backButtonRegistry } from '@/kit/back-button';
import { mount } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { chatStore } from '../chat-store';
import { ChatPanel } from './chat-panel';

// Without a connection, the panel neither syncs nor reloads, so these tests need no server.
beforeEach(() => void provide(ConnectionManager, { connected: false } as ConnectionManager));

test('the chat in the side pane stays marked as visible when the chat on the page closes after it has opened', async () => {
  const pane = <ChatPanel key="pane" hidden={false} />;
  const { show } = await mount([<ChatPanel key="page" hidden={false} />]);
  // Both chats are open at this point, as happens briefly when the player leaves the social page.
  await show([<ChatPanel key="page" hidden={false} />, pane]);
  // Hiding the first chat sets `viewing` to false in its cleanup, and the pane has to set it to
  // true again.
  await show([<ChatPanel key="page" hidden />, pane]);
  expect(chatStore.viewing).toBe(true);
  await show(null);
  expect(chatStore.viewing).toBe(false);
});

test('the back button ignores an unfinished mention when the chat is hidden', async () => {
  // An `@` with the caret behind it opens the mention picker, which registers with the back button
  // as soon as it is mounted.
  chatStore.updateDraft({ text: '@', caret: 1 });
  const { show } = await mount(<ChatPanel hidden={false} />);
  expect(backButtonRegistry.hasOpenOverlay).toBe(true);
  await show(<ChatPanel hidden />);
  expect(backButtonRegistry.hasOpenOverlay).toBe(false);
});
