import { logger } from '@/core/logger';

type Disposer = () => unknown;

/** Combines several disposers into one. If one of them fails, the others still run. */
export async function combineDisposers(...parts: unknown[]): Promise<() => Promise<void>> {
  const disposers = (await Promise.all(parts)).filter((part): part is Disposer => typeof part === 'function');
  return async () => {
    for (const dispose of disposers) {
      try {
        await dispose();
      } catch (error) {
        logger.error('Failed to dispose:', error);
      }
    }
  };
}
