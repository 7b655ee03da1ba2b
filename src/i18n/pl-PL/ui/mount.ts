/*
 * Provides the Polish labels for mounting and dismounting.
 */
import type * as english from '@/i18n/en-US/ui/mount';

export const mount: typeof english.mount = {
  deselect: 'Zsiądź',
  mount: 'Wierzchowiec',
  select: 'Dosiądź',
};
