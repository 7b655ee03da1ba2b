// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { provide } from '@/core/container';
import { mount } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { chatStore } from '../chat-store';
import { ChatPanel } from './chat-panel';

test('the chat in the side pane stays marked as visible when the chat on the page closes after it has opened', async () => {
  provide(ConnectionManager, { connected: false } as ConnectionManager);
  const pane = <ChatPanel key="pane" hidden={false} />;
  const { show } = await mount([<ChatPanel key="page" hidden={false} />]);
  await show([<ChatPanel key="page" hidden={false} />, pane]);
  await show([<ChatPanel key="page" hidden />, pane]);
  expect(chatStore.viewing).toBe(true);
  await show(null);
  expect(chatStore.viewing).toBe(false);
});
