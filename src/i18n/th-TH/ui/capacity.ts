/*
 * Holds the Thai text for expanding storage.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/capacity';

/**
 * `dialog` expects a noun: "กระเป๋าอุปกรณ์" gives "ขยายกระเป๋าอุปกรณ์".
 */
export const capacity: typeof english.capacity = {
  current: createTemplate('ปัจจุบัน {1}'),
  dialog: createTemplate('ขยาย{1}'),
  remaining: 'จำนวนขยายที่เหลือ',
  tips: 'ช่องต่อการขยาย',
};
