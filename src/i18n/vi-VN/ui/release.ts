/*
 * Words the update screen in Vietnamese, keeping app updates apart from data updates and covering
 * optional, forced and failed ones.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * The tips offer two remedies: cleanTip clears the downloads before a retry, and updateTip
 * suggests a full update when a partial one fails. updateTip repeats the wording of fullUpdate, so
 * change both together.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Cập nhật ứng dụng',
    version: 'Phiên bản ứng dụng',
  },
  asset: {
    label: 'Cập nhật dữ liệu',
    showLessNotes: 'Thu gọn',
    showMoreNotes: 'Xem thêm',
    version: 'Phiên bản dữ liệu',
  },
  changelog: 'Nhật ký thay đổi',
  changelogEmpty: 'Chưa có ghi chú phiên bản.',
  clean: 'Xóa bản tải',
  cleanTip: 'Nếu cập nhật thất bại, hãy xóa bộ nhớ tải về rồi thử lại.',
  device: {
    label: 'Thông tin thiết bị',
  },
  forceAppStore: 'Vui lòng cập nhật ứng dụng từ cửa hàng để tiếp tục.',
  forced: 'Bắt buộc',
  forceDownloadFailed: 'Tải xuống thất bại. Vui lòng thử lại.',
  forceDownloading: 'Đang tải bản cập nhật…',
  forceRequired: 'Cần cập nhật',
  forceRetry: 'Thử lại',
  fullUpdate: 'Cập nhật toàn bộ',
  optional: 'Tùy chọn',
  status: {
    upToDate: 'Đã mới nhất',
  },
  title: 'Cập nhật',
  update: 'Cập nhật',
  updateTip: 'Nếu cập nhật từng phần thất bại, hãy thử cập nhật toàn bộ. Cách này tốn nhiều dữ liệu hơn.',
};
