import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { enterPlayerName, stableBox } from './page-actions';

interface Shell {
  /** Simulates an event of the phone, such as `backButton`. */
  sendEvent(event: string, data: object): void;
}

/** Simulates the functions of a phone. Runs in the page. `url` is the link that has started the app. */
function simulateApp(url?: string) {
  const listeners: Record<string, (data: object) => void> = {};
  const answers: Record<string, object | undefined> = {
    getLaunchUrl: url ? { url } : undefined,
    getLanguageTag: { value: 'en-US' },
    getId: { identifier: `phone-${Math.random()}` },
    getSafeAreaInsets: { insets: { top: 30, right: 0, bottom: 20, left: 0 } },
    getDownloadedBundles: { bundleIds: [] },
  };
  const promised = Object.keys(answers).concat('getInfo', 'getCurrentBundle', 'ready', 'hide', 'show');
  promised.push('setStyle', 'keepAwake', 'allowSleep', 'unsetImmersiveNavigationBar', 'removeListener');
  const methods = promised.map((name) => ({ name, rtype: 'promise' }));
  const plugins = ['App', 'Device', 'KeepAwake', 'LiveUpdate', 'SafeArea', 'SplashScreen', 'StatusBar'];
  Object.assign(window, {
    androidBridge: {},
    Capacitor: {
      isNativePlatform: () => true,
      getPlatform: () => 'android',
      PluginHeaders: plugins.map((name) => ({
        name,
        methods: [...methods, { name: 'addListener', rtype: 'callback' }],
      })),
      nativePromise: async (_plugin: string, method: string) => answers[method] ?? {},
      async nativeCallback(
        _plugin: string,
        _method: string,
        { eventName }: { eventName: string },
        listener: () => void,
      ) {
        listeners[eventName] = listener;
        return eventName;
      },
    },
    shell: { sendEvent: (event, data) => listeners[event]?.(data) } satisfies Shell,
  });
}

const sendEvent = (page: Page, event: string, data: object = {}) =>
  page.evaluate(([name, what]) => (window as unknown as { shell: Shell }).shell.sendEvent(name, what), [
    event,
    data,
  ] as const);

/** Tests the back button of a phone and links that open the game. */
export default async function native(flow: Flow) {
  const page = await flow.newPlayer('Thumb');
  await page.addInitScript(simulateApp);
  await page.goto('/');
  const bag = page.locator('.game-tab').nth(4);
  await bag.click();
  await page.waitForURL('**/game/tabs/bag');
  // Only the tab bar leaves space for the phone's navigation bar, not the page above.
  const footer = await stableBox(page.getByRole('tab', { name: 'Trinket' }));
  const { y } = await stableBox(page.locator('.game-tab-bar'));
  assert.equal(y - footer.y - footer.height, 16);
  await sendEvent(page, 'backButton');
  await page.waitForURL('**/game/tabs/home');

  // Leaving the game needs a confirmation. Pressing the back button again closes this dialog.
  const exit = page.getByRole('dialog');
  await sendEvent(page, 'backButton');
  await exit.waitFor();
  await sendEvent(page, 'backButton');
  await exit.waitFor({ state: 'detached' });

  await sendEvent(page, 'appUrlOpen', { url: 'app.dorvane.quarnveil://game/tabs/settings?tab=system' });
  await page.waitForURL('**/game/tabs/settings?tab=system');
  await page.locator('[data-path="/game/tabs/settings"]').waitFor();
  await sendEvent(page, 'backButton');
  await page.waitForURL('**/game/tabs/home');

  // If a new user opens a link, the linked page opens after the player has been created.
  const stranger = await flow.newPage();
  await stranger.addInitScript(simulateApp, 'https://game.example/game/tabs/settings?tab=system');
  await stranger.goto('/');
  await stranger.getByTestId('guest-login').click();
  await enterPlayerName(stranger, 'Linked');
  await stranger.getByTestId('player-create-submit').click();
  await stranger.locator('[data-path="/game/tabs/settings"]').waitFor();
  assert.ok(stranger.url().endsWith('/game/tabs/settings?tab=system'));
}
