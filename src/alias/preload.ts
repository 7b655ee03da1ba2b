import { Replay } from '@/core/replay';

const preload = new Replay();

/**
 * Loads all message subtypes. A message that arrives before its subtype has loaded is decoded without the fields of the
 * subtype.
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
