import { Replay } from '@/core/replay';

const preload = new Replay();

/**
 * Loads all subtypes of records. Messages that arrive earlier would be decoded without the fields of their subtypes.
 * After a failure, the next call tries again.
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
