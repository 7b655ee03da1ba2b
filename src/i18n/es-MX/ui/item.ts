import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Vista previa de recompensas',
  heroShard: {
    desc: createTemplate('Reúne {1} fragmentos para invocar a {2}'),
    name: createTemplate('Fragmento de {1}'),
  },
  possibleGain: 'Recompensas posibles',
  selectGain: 'Elegir recompensa',
  use: 'Usar',
};
