import { eventBus } from '@/core/event-bus';

let pending: string | null = null;

/** The route of a deep link that opens as soon as the user has signed in and created a player. */
export const PendingDeepLink = {
  set(route: string) {
    pending = route;
  },
  peek: () => pending,
  consume() {
    const route = pending;
    pending = null;
    return route;
  },
  clear() {
    pending = null;
  },
};

eventBus.on('signOut', PendingDeepLink.clear);
