/*
 * Supplies Malay text for rewards, item use and hero shards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

/**
 * Placeholder {1} is the shard count in heroShard.desc but the shard's subject in heroShard.name.
 */
export const item: typeof english.item = {
  gain: 'Pratonton Ganjaran',
  heroShard: {
    desc: createTemplate('Kumpul {1} fragmen untuk menyeru {2}'),
    name: createTemplate('Fragmen {1}'),
  },
  possibleGain: 'Kemungkinan Ganjaran',
  selectGain: 'Pilih Ganjaran',
  use: 'Guna',
};
