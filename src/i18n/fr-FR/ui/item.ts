import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Aperçu des récompenses',
  heroShard: {
    desc: createTemplate('Réunissez {1} fragments pour invoquer {2}'),
    name: createTemplate('Fragment : {1}'),
  },
  possibleGain: 'Récompenses possibles',
  selectGain: 'Choisir une récompense',
  use: 'Util.',
};
