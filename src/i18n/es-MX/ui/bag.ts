/*
 * Mexican Spanish labels for the bag's sections and the message for each empty section, typed
 * against the English object so their keys stay aligned.
 */
import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'No hay equipo identificado',
    gearUnidentified: 'No hay equipo sin identificar',
    heroShard: 'No hay fragmentos de héroe',
    item: 'No hay objetos',
    mount: 'No hay monturas',
    trinket: 'No hay accesorios',
  },
  gear: {
    identified: 'Identificado',
    unidentified: 'Sin identificar',
  },
  item: 'Objeto',
  mount: 'Montura',
  trinket: 'Accesorio',
};
