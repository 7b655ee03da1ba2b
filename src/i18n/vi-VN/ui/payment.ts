/*
 * Provides Vietnamese text for orders, payment failures and cases where buying isn't possible.
 */
import type * as english from '@/i18n/en-US/ui/payment';

/**
 * guestLinkRequired asks a guest to create an account or link an email before buying;
 * guestLinkRequiredAction is the matching label that leads to the account section.
 */
export const payment: typeof english.payment = {
  demoTips: 'Đây là bản dùng thử. Không thể mua hàng.',
  guestLinkRequired:
    'Tài khoản khách dễ mất và không thể khôi phục. Hãy tạo tài khoản hoặc liên kết email trước khi mua.',
  guestLinkRequiredAction: 'Đến Tài khoản',
  initError: 'Khởi tạo thanh toán thất bại',
  order: 'Đơn hàng',
  orders: 'Lịch sử đơn hàng',
  ordersEmpty: 'Chưa có đơn hàng',
  paymentFailed: 'Thanh toán thất bại',
  productNotFound: 'Không tìm thấy sản phẩm',
  updatedTitle: 'Đã cập nhật trạng thái đơn hàng',
  webDownloadTips: 'Bản web không hỗ trợ mua hàng. Hãy tải ứng dụng chính thức để mua Kim cương.',
};
