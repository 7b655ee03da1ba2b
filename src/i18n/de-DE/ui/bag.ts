/*
 * Labels the bag's categories in German and gives each kind of content its own message for when
 * nothing is there.
 */
import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Keine identifizierte Ausrüstung',
    gearUnidentified: 'Keine nicht identifizierte Ausrüstung',
    heroShard: 'Keine Heldensplitter',
    item: 'Keine Gegenstände',
    mount: 'Keine Reittiere',
    trinket: 'Keine Schmuckstücke',
  },
  gear: {
    identified: 'Identifiziert',
    unidentified: 'Unidentifiziert',
  },
  item: 'Gegenstand',
  mount: 'Reittier',
  trinket: 'Schmuckstück',
};
