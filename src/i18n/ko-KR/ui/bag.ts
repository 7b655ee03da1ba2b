/*
 * Contains the bag's Korean labels, with a separate empty message for each kind of content,
 * including identified and unidentified gear.
 */
import type * as english from '@/i18n/en-US/ui/bag';

export const bag: typeof english.bag = {
  empty: {
    gearIdentified: '감정된 장비가 없어요',
    gearUnidentified: '미감정 장비가 없어요',
    heroShard: '영웅 조각이 없어요',
    item: '아이템이 없어요',
    mount: '탈것이 없어요',
    trinket: '장신구가 없어요',
  },
  gear: {
    identified: '감정됨',
    unidentified: '미감정',
  },
  item: '아이템',
  mount: '탈것',
  trinket: '장신구',
};
