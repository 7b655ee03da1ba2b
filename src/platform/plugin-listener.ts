import { logger } from '@/core/logger';

interface PluginListener {
  remove(): unknown;
}

/** Subscribes to a plugin event. The returned function unsubscribes, even if the subscription isn't complete yet. */
export function onPlugin(subscribe: () => Promise<PluginListener>): () => void {
  const subscription = subscribe();
  subscription.catch((error: unknown) => logger.warn("Can't subscribe to a native plugin", error));
  return () => void subscription.then((handle) => handle.remove()).catch(() => {});
}
