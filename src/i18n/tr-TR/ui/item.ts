import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Ödül Önizlemesi',
  heroShard: {
    desc: createTemplate('{2} çağırmak için {1} parça toplayın'),
    name: createTemplate('{1} Parçası'),
  },
  possibleGain: 'Olası Ödüller',
  selectGain: 'Ödül Seç',
  use: 'Kullan',
};
