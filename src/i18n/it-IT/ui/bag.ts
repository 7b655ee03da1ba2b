import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Nessun equipaggiamento identificato',
    gearUnidentified: 'Nessun equipaggiamento da identificare',
    heroShard: 'Nessun frammento eroe',
    item: 'Nessun oggetto',
    mount: 'Nessuna cavalcatura',
    trinket: 'Nessun accessorio',
  },
  gear: {
    identified: 'Identificati',
    unidentified: 'Da identif.',
  },
  item: 'Oggetti',
  mount: 'Cavalcature',
  trinket: 'Accessori',
};
