import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Anteprima ricompense',
  heroShard: {
    desc: createTemplate('Raccogli {1} frammenti per evocare {2}'),
    name: createTemplate('Frammento: {1}'),
  },
  possibleGain: 'Ricompense possibili',
  selectGain: 'Scegli ricompensa',
  use: 'Usa',
};
