import { Replay } from '@/core/replay';

const preload = new Replay();

/**
 * Loads the record families, once for all callers; after a failure the next call asks again. Nothing is read
 * from the wire before, since a record could not be told from its family's base.
 */
export const preloadMessageModules = () =>
  preload.resolve(async () => {
    await Promise.all([
      import('./battle'),
      import('./cmd-results'),
      import('./commands'),
      import('./conditions'),
      import('./effect-results'),
      import('@/adventure/travel/messages'),
      import('@/inventory/item/messages'),
      import('@/quests/event/messages'),
    ]);
  });
