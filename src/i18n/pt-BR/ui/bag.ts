/*
 * Provides the Portuguese labels and empty-list messages of the bag; "Nenhum" or "Nenhuma" follows
 * the gender of each noun.
 */
import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Nenhum equipamento identificado',
    gearUnidentified: 'Nenhum equipamento não identificado',
    heroShard: 'Nenhum fragmento de herói',
    item: 'Nenhum item',
    mount: 'Nenhuma montaria',
    trinket: 'Nenhum acessório',
  },
  gear: {
    identified: 'Identificado',
    unidentified: 'Não identif.',
  },
  item: 'Item',
  mount: 'Montaria',
  trinket: 'Acessório',
};
