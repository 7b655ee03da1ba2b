/*
 * Words item use, reward previews and hero shards in Vietnamese.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

/**
 * heroShard.desc takes the shard count as {1} and the summoned hero as {2}.
 */
export const item: typeof english.item = {
  gain: 'Xem trước phần thưởng',
  heroShard: {
    desc: createTemplate('Thu thập {1} mảnh để triệu hồi {2}'),
    name: createTemplate('Mảnh {1}'),
  },
  possibleGain: 'Phần thưởng có thể nhận',
  selectGain: 'Chọn phần thưởng',
  use: 'Dùng',
};
