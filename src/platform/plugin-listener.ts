import { logger } from '@/core/logger';

interface PluginListener {
  remove(): unknown;
}

/** Subscribes to a plugin event. The returned function unsubscribes, even if the subscription isn't complete yet. */
export function onPlugin(subscribe: () => Promise<PluginListener>): () => void {
  const subscription = subscribe();
  subscription.catch((error: unknown) => logger.warn('A plugin of the native shell failed', error));
  return () => void subscription.then((handle) => handle.remove()).catch(() => {});
}
