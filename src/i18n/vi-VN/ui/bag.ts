/*
 * Provides Vietnamese labels for the bag and its empty lists.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * Identified and unidentified gear each have their own empty message, matching the two labels
 * under gear.
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Không có trang bị đã giám định',
    gearUnidentified: 'Không có trang bị chưa giám định',
    heroShard: 'Không có mảnh anh hùng',
    item: 'Không có vật phẩm',
    mount: 'Không có thú cưỡi',
    trinket: 'Không có trang sức',
  },
  gear: {
    identified: 'Đã giám định',
    unidentified: 'Chưa giám định',
  },
  item: 'Vật phẩm',
  mount: 'Thú cưỡi',
  trinket: 'Trang sức',
};
