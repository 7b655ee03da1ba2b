import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Tiada kelengkapan yang dikenal pasti',
    gearUnidentified: 'Tiada kelengkapan yang belum dikenal pasti',
    heroShard: 'Tiada fragmen wira',
    item: 'Tiada barang',
    mount: 'Tiada tunggangan',
    trinket: 'Tiada perhiasan',
  },
  gear: {
    identified: 'Dikenali',
    unidentified: 'Belum',
  },
  item: 'Barang',
  mount: 'Tunggangan',
  trinket: 'Perhiasan',
};
