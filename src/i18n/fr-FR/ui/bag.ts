import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Aucun équipement identifié',
    gearUnidentified: 'Aucun équipement non identifié',
    heroShard: 'Aucun fragment de héros',
    item: 'Aucun objet',
    mount: 'Aucune monture',
    trinket: 'Aucun accessoire',
  },
  gear: {
    identified: 'Identifié',
    unidentified: 'Non identifié',
  },
  item: 'Objet',
  mount: 'Monture',
  trinket: 'Accessoire',
};
