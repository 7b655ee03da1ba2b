import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Tanımlı ekipman yok',
    gearUnidentified: 'Tanımsız ekipman yok',
    heroShard: 'Kahraman parçası yok',
    item: 'Eşya yok',
    mount: 'Binek yok',
    trinket: 'Tılsım yok',
  },
  gear: {
    identified: 'Tanımlı',
    unidentified: 'Tanımsız',
  },
  item: 'Eşya',
  mount: 'Binek',
  trinket: 'Tılsım',
};
