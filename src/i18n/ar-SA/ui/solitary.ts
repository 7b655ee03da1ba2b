/*
 * Holds the Arabic texts of a dungeon that is renewed daily.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

/**
 * By the second tip, a player whose highest floor is 40 starts at 25.
 */
export const solitary: typeof english.solitary = {
  dailyStage: 'طوابق اليوم',
  helpTips: [
    'تتجدد الزنزانة وعناصرها ومخزون متجرها كل يوم.',
    'يُحفظ أعلى طابق بلغته: يبدأ كل يوم من 15 طابقًا تحته.',
  ],
  lineup: 'اختر أبطالك',
  lineupTip: 'اختر حتى ستة أبطال لتحدي اليوم.',
  shopTip: 'اضغط على عملة الوحدة لتجديد عرض عشوائي.',
  supply: {
    16: 'تجديد',
    17: 'استعادة الطاقة',
    18: 'استعادة الصحة',
    19: 'تسميم الزعيم',
  },
};
