/*
 * Indonesian text for items and reward previews; hero shards build their name and description from
 * the hero and shard count.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Pratinjau Hadiah',
  heroShard: {
    desc: createTemplate('Kumpulkan {1} pecahan untuk memanggil {2}'),
    name: createTemplate('Pecahan {1}'),
  },
  possibleGain: 'Kemungkinan Hadiah',
  selectGain: 'Pilih Hadiah',
  use: 'Gunakan',
};
