/*
 * Holds the Indonesian bag labels and the messages for empty lists.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * The gear labels are cut short, "Belum" meaning "not yet", whereas the empty messages spell out
 * the whole state.
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Tidak ada gear teridentifikasi',
    gearUnidentified: 'Tidak ada gear belum teridentifikasi',
    heroShard: 'Tidak ada fragmen hero',
    item: 'Tidak ada barang',
    mount: 'Tidak ada tunggangan',
    trinket: 'Tidak ada perhiasan',
  },
  gear: {
    identified: 'Dikenali',
    unidentified: 'Belum',
  },
  item: 'Barang',
  mount: 'Tunggangan',
  trinket: 'Perhiasan',
};
