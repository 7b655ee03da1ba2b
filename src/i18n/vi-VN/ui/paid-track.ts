/*
 * Labels basic and extra rewards and the activated state in Vietnamese.
 */
import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'Đã kích hoạt',
  basic: 'Thưởng cơ bản',
  extra: 'Thưởng thêm',
};
