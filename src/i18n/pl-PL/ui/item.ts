/*
 * Provides Polish text for item use and reward previews.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

/**
 * The hero's name follows a colon in both heroShard templates, so it needs no Polish case ending.
 */
export const item: typeof english.item = {
  gain: 'Podgląd nagród',
  heroShard: {
    desc: createTemplate('Zbierz {1} odłamków, aby przyzwać bohatera: {2}'),
    name: createTemplate('Odłamek: {1}'),
  },
  possibleGain: 'Możliwe nagrody',
  selectGain: 'Wybierz nagrodę',
  use: 'Użyj',
};
