import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Prévia das recompensas',
  heroShard: {
    desc: createTemplate('Colete {1} fragmentos para invocar {2}'),
    name: createTemplate('Fragmento de {1}'),
  },
  possibleGain: 'Recompensas possíveis',
  selectGain: 'Escolher recompensa',
  use: 'Usar',
};
