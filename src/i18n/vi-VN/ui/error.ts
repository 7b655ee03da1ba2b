/*
 * Words the 403, 404 and unknown-error pages, pairing a short reason with a longer description.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * The unknown-error description also tells the player to log in again.
 */
export const error: typeof english.error = {
  page403: {
    description: 'Bạn không có quyền xem nội dung này.',
    reason: 'Truy cập bị cấm',
  },
  page404: {
    description: 'Trang này không tồn tại.',
    reason: 'Không tìm thấy trang',
  },
  pageUnknown: {
    description: 'Rất tiếc, ứng dụng gặp lỗi hệ thống. Vui lòng đăng nhập lại.',
    reason: 'Lỗi hệ thống',
  },
  returnToMainCity: 'Quay lại',
};
