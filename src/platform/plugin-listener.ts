import { logger } from '@/core/logger';

interface PluginListener {
  remove(): unknown;
}

/** Subscriptions to plugins are made asynchronously; one that is ended before it exists ends when it does. */
export function onPlugin(subscribe: () => Promise<PluginListener>): () => void {
  const subscription = subscribe();
  subscription.catch((error: unknown) => logger.warn('A plugin of the native shell failed', error));
  return () => void subscription.then((handle) => handle.remove()).catch(() => {});
}
