import { isNative } from './native';
import { onPlugin } from './plugin-listener';

/** Calls the listener when the app enters or leaves the foreground. Returns the function that unsubscribes. */
export function onAppActiveChange(listener: (active: boolean) => void): () => void {
  if (isNative) {
    return onPlugin(async () => {
      const { App } = await import('@capacitor/app');
      return App.addListener('appStateChange', ({ isActive }) => listener(isActive));
    });
  }
  if (typeof document === 'undefined') return () => {};
  const notify = () => listener(document.visibilityState === 'visible');
  document.addEventListener('visibilitychange', notify);
  return () => document.removeEventListener('visibilitychange', notify);
}
