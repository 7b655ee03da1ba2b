// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { TabsStore } from './tabs-store';

const defs = ['chat', 'mail', 'friends'].map((tab) => ({ tab, render: () => tab }));
/**
 * `replaceState` changes the URL without loading a page or firing an event, so the tests call
 * `followLocation` themselves.
 */
const visit = (url: string) => history.replaceState(null, '', url);
const navigations: unknown[] = [];
let stopListening: () => void;

beforeEach(() => {
  navigations.length = 0;
  stopListening = eventBus.on('navigateTo', (...args) => navigations.push(args));
});
// Without this, the listeners would pile up and record later navigations several times.
afterEach(() => stopListening());

// The constructor takes an unknown tab from the URL as it is; only `followLocation` compares it
// with the definitions. The parameter is ignored when the path isn't the store's identity.
it.each([
  ['/p?tab=mail', 'mail'],
  ['/p', 'chat'],
  ['/p?tab=unknown', 'unknown'],
  ['/other?tab=mail', 'chat'],
])('the URL %s selects the tab %s', (url, tab) => {
  visit(url);
  expect(new TabsStore({ defs, identity: '/p' }).tab).toBe(tab);
});

it('a page shows its default tab if the URL contains an unknown one', () => {
  visit('/p?tab=unknown');
  const store = new TabsStore({ defs, identity: '/p' });
  store.followLocation();
  expect(store.tab).toBe('chat');
  visit('/p?tab=friends');
  store.followLocation();
  expect(store.tab).toBe('friends');
});

it('writes the tab to the URL and keeps the other parameters', async () => {
  visit('/p?id=3&tab=mail');
  const store = new TabsStore({ defs, identity: '/p' });
  // The current URL wins over the options: `id` stays 3 instead of "older", while `direction`
  // passes through.
  await store.changeTab('friends', { id: 'older', direction: 'root' });
  expect(store.tab).toBe('friends');
  expect(navigations).toEqual([['/p', { id: '3', tab: 'friends', direction: 'root', action: 'replace' }]]);
});

it("doesn't write the selected tab of a dialog to the URL", async () => {
  visit('/p?tab=mail');
  // Without an identity, the store matches no path, so it neither reads `tab=mail` nor navigates.
  const store = new TabsStore({ defs });
  await store.changeTab('friends');
  expect([store.tab, store.isHidden(), store.isHidden('mail'), navigations.length]).toEqual([
    'friends',
    false,
    true,
    0,
  ]);
});
