import { logger } from '@/core/logger';

export type Disposer = () => unknown;

/** One disposer for many; what fails to end does not keep the others from ending. */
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
