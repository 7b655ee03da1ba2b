/*
 * Provides Polish text for expanding a storage capacity.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

/**
 * "Aktualna" is feminine, so {1} needs a phrase like gear.capacitySubject, which begins with
 * "pojemność".
 */
export const capacity: typeof english.capacity = {
  current: createTemplate('Aktualna {1}'),
  dialog: createTemplate('Rozszerz {1}'),
  remaining: 'Pozostałe powiększenia',
  tips: 'Pojemność na powiększenie',
};
