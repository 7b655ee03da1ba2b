/*
 * Words reward previews and hero shards; 30 and a hero's name read "Collect 30 shards to summon"
 * that hero.
 */
import { createTemplate } from '@/i18n-shared/template';

export const item = {
  gain: 'Reward Preview',
  heroShard: {
    desc: createTemplate('Collect {1} shards to summon {2}'),
    name: createTemplate('{1} Shard'),
  },
  possibleGain: 'Possible Rewards',
  selectGain: 'Select Reward',
  use: 'Use',
};
