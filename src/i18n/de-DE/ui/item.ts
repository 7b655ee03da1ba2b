import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Belohnungsvorschau',
  heroShard: {
    desc: createTemplate('Sammle {1} Splitter, um {2} zu beschwören'),
    name: createTemplate('{1}-Splitter'),
  },
  possibleGain: 'Mögliche Beute',
  selectGain: 'Belohnung wählen',
  use: 'Nutzen',
};
