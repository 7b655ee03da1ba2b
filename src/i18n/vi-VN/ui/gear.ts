/*
 * Holds the Vietnamese text for equipping, forging, identifying, selling and unbinding gear.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * In the three attribute descriptions the lower bound 1 is fixed and {1} is the upper bound, so 4
 * reads as one to four attributes. identifySigil.tier takes the minimum quality as {1} and the
 * sigils as {2}. [feat:auction] is a feature reference, to be kept as written.
 */
export const gear: typeof english.gear = {
  bound: 'Khóa giao dịch',
  capacitySubject: 'Túi trang bị',
  equip: 'Trang bị',
  equipAll: 'Trang bị tất cả',
  forge: 'Ghép',
  forgeTitle: 'Ghép trang bị',
  identifiedViewAttrsDesc: createTemplate(
    'Khi nhận, trang bị đã giám định ngẫu nhiên nhận 1–{1} thuộc tính.',
  ),
  identifiedViewDesc: createTemplate(
    'Khi nhận, trang bị đã giám định ngẫu nhiên nhận 1–{1} thuộc tính với chất lượng ngẫu nhiên.',
  ),
  identify: 'Giám định',
  identifyPreviewDesc: createTemplate('Ngẫu nhiên tạo 1 đến {1} thuộc tính với chất lượng ngẫu nhiên'),
  identifySigil: {
    label: 'Chất lượng tối thiểu',
    none: 'Ngẫu nhiên',
    tier: createTemplate('Tối thiểu {1} ({2} ấn)'),
  },
  identifyTips: 'Trang bị chưa giám định dành cho anh hùng. Sau khi giám định, Nhân vật của bạn sẽ mang nó.',
  select: 'Chọn',
  sell: {
    confirm: 'Xác nhận bán trang bị Sử thi trở lên',
  },
  sellBatch: 'Bán hàng loạt',
  unbind: 'Gỡ khóa',
  unbindTip: 'Sau khi gỡ khóa, trang bị có thể treo lên [feat:auction] để giao dịch.',
  unbound: 'Giao dịch được',
  unequip: 'Tháo',
  unequipAll: 'Tháo tất cả',
  loot: 'Không tìm thấy gì',
};
