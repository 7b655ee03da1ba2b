/*
 * Provides Polish bag labels and the messages for bag sections with nothing in them.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * Gear has separate empty messages for identified and unidentified pieces, matching its two
 * labels.
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Brak zidentyfikowanego wyposażenia',
    gearUnidentified: 'Brak niezidentyfikowanego wyposażenia',
    heroShard: 'Brak odłamków bohaterów',
    item: 'Brak przedmiotów',
    mount: 'Brak wierzchowców',
    trinket: 'Brak bibelotów',
  },
  gear: {
    identified: 'Zidentyfikowane',
    unidentified: 'Niezidentyfikowane',
  },
  item: 'Przedmioty',
  mount: 'Wierzchowce',
  trinket: 'Bibeloty',
};
