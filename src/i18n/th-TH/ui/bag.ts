/*
 * Holds the Thai bag labels, with a separate empty-list message for each kind of content.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * Identified and unidentified gear have their own empty messages, matching the two `gear` labels.
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'ไม่มีอุปกรณ์ที่ระบุแล้ว',
    gearUnidentified: 'ไม่มีอุปกรณ์ที่ยังไม่ระบุ',
    heroShard: 'ไม่มีเศษฮีโร่',
    item: 'ไม่มีไอเทม',
    mount: 'ไม่มีพาหนะ',
    trinket: 'ไม่มีเครื่องประดับ',
  },
  gear: {
    identified: 'ระบุแล้ว',
    unidentified: 'ยังไม่ระบุ',
  },
  item: 'ไอเทม',
  mount: 'พาหนะ',
  trinket: 'เครื่องประดับ',
};
