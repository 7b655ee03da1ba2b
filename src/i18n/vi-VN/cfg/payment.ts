/*
 * Vietnamese names and descriptions of purchasable products, keyed by payment id and turned into
 * templates by `templateNameDescs`.
 */
import { templateNameDescs } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/payment';

/**
 * Diamond packs share one name whose amount arrives as parameter 2, so 1200 shows as "1.200 Kim
 * cương" under Vietnamese number formatting. The bonus percentages are literal text.
 */
export const payment: typeof english.payment = templateNameDescs({
  100099: ['{2, number} Kim cương', ''],
  100199: ['{2, number} Kim cương', 'Thêm 5%'],
  100299: ['{2, number} Kim cương', 'Thêm 10%'],
  100499: ['{2, number} Kim cương', 'Thêm 12%'],
  100999: ['{2, number} Kim cương', 'Thêm 15%'],
  101999: ['{2, number} Kim cương', 'Thêm 18%'],
  102999: ['{2, number} Kim cương', 'Thêm 22%'],
  104999: ['{2, number} Kim cương', 'Thêm 26%'],
  109999: ['{2, number} Kim cương', 'Thêm 30%'],
  200101: ['[item:20023]', ''],
  200102: ['[item:20024]', ''],
  200201: ['Gói Triệu hồi Tân thủ', ''],
  200301: ['Gói giá trị Hàng ngày', ''],
  200302: ['Gói giá trị Hàng ngày', ''],
  200303: ['Gói giá trị Hàng ngày', ''],
  200401: ['Quỹ cấp độ', ''],
  200402: ['Battle Pass Cao cấp', ''],
});
