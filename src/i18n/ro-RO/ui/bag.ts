import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Niciun echipament identificat',
    gearUnidentified: 'Niciun echipament neidentificat',
    heroShard: 'Niciun fragment de erou',
    item: 'Niciun obiect',
    mount: 'Nicio montură',
    trinket: 'Niciun accesoriu',
  },
  gear: {
    identified: 'Identificat',
    unidentified: 'Neidentif.',
  },
  item: 'Obiecte',
  mount: 'Montură',
  trinket: 'Accesoriu',
};
