import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Previzualizare recompense',
  heroShard: {
    desc: createTemplate(
      'Adună {1, plural, one {# fragment} few {# fragmente} other {# de fragmente}} pentru a invoca {2}',
    ),
    name: createTemplate('Fragment {1}'),
  },
  possibleGain: 'Recompense posibile',
  selectGain: 'Alege recompensa',
  use: 'Folosește',
};
