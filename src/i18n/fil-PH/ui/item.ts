import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Preview ng Reward',
  heroShard: {
    desc: createTemplate('Mangolekta ng {1} shards para i-summon ang {2}'),
    name: createTemplate('Shard ng {1}'),
  },
  possibleGain: 'Mga Posibleng Reward',
  selectGain: 'Pumili ng Reward',
  use: 'Gamitin',
};
