import { isNative, platformName } from './native';
import { onPlugin } from './plugin-listener';

// The plugin itself must not pass through a promise: it answers to every method name, "then" included.
const load = () => import('@capacitor/app');

/** The version of the installed application; none in a browser. */
export const installedAppVersion = async () =>
  isNative ? (await (await load()).App.getInfo()).version : null;

/** Leaves the application. A browser leaves that to its user. */
export async function exitApp() {
  if (isNative) await (await load()).App.exitApp();
}

/** The link that started the application. */
export const launchUrl = async () =>
  isNative ? ((await (await load()).App.getLaunchUrl())?.url ?? null) : null;

/** Links that bring the running application to the front. */
export const onUrlOpen = (listener: (url: string) => void) =>
  isNative
    ? onPlugin(async () => (await load()).App.addListener('appUrlOpen', ({ url }) => listener(url)))
    : () => {};

/** The button or gesture of Android; with a listener, the system itself does nothing on it. */
export const onHardwareBack = (listener: () => void) =>
  platformName === 'android'
    ? onPlugin(async () => (await load()).App.addListener('backButton', listener))
    : () => {};
