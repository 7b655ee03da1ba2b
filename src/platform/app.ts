import { isNative, platformName } from './native';
import { onPlugin } from './plugin-listener';

// Returns the module, not the plugin: the plugin pretends to have any method, so `await` would call its `then`.
const load = () => import('@capacitor/app');

export const installedAppVersion = async () =>
  isNative ? (await (await load()).App.getInfo()).version : null;

export async function exitApp() {
  if (isNative) await (await load()).App.exitApp();
}

/** The link that started the app, if any. */
export const launchUrl = async () =>
  isNative ? ((await (await load()).App.getLaunchUrl())?.url ?? null) : null;

/** Calls the listener when a link opens the app while it is running. */
export const onUrlOpen = (listener: (url: string) => void) =>
  isNative
    ? onPlugin(async () => (await load()).App.addListener('appUrlOpen', ({ url }) => listener(url)))
    : () => {};

/** Calls the listener for Android's back button and back gesture. Without a listener, Android handles them. */
export const onHardwareBack = (listener: () => void) =>
  platformName === 'android'
    ? onPlugin(async () => (await load()).App.addListener('backButton', listener))
    : () => {};
