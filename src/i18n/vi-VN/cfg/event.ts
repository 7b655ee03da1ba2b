/*
 * Vietnamese names and descriptions of events, keyed by event id. The compact pairs pass through
 * `toNameDescTable`, whose result must fit the English table's type.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * In each pair position alone tells name from description, so both slots stay. Figures are
 * promises in prose and do not follow the event's settings: 1014 offers +30% EXP until the player
 * is within 10 levels of the highest, which means up to level 90 if the top is 100.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Điểm danh mỗi ngày', 'Điểm danh để nhận thưởng, làm mới mỗi 30 ngày.'],
  1002: ['Thẻ tháng', 'Mua một lần nhận thưởng 30 lần, mỗi ngày nhận một lần.'],
  1003: ['Triệu hồi anh hùng tân thủ', ''],
  1004: ['Thưởng online', 'Đạt thời gian online chỉ định để nhận thưởng.'],
  1005: ['Nhiệm vụ 7 ngày', 'Nhiệm vụ 7 ngày dành riêng cho tân thủ, hỗ trợ phát triển.'],
  1006: ['Gói giá trị 7 ngày', 'Số tiền mua được cộng dồn trong bảy ngày.'],
  1007: ['Đua cấp giới hạn', 'Đạt cấp độ chỉ định trong 7 ngày để nhận thưởng lớn.'],
  1008: ['Đổi giới hạn', ''],
  1009: ['Đổi giới hạn', ''],
  1010: ['Đổi giới hạn', ''],
  1011: ['Đổi giới hạn', ''],
  1012: ['Ngày mua', 'Sự kiện đặt lại sau khi đã nhận hết phần thưởng.'],
  1013: [
    'Mua tích lũy',
    'Sự kiện đặt lại sau khi đã nhận hết phần thưởng. Số tiền dư được giữ lại khi đặt lại.',
  ],
  1014: [
    'Quỹ cấp độ',
    'Tăng cấp độ để nhận thưởng. Sau kích hoạt: +30% EXP người chơi cho đến khi còn cách tối đa 10 cấp so với cao nhất.',
  ],
  1015: ['Mua tích lũy có thời hạn', ''],
  1016: ['Mua tích lũy hàng ngày', 'Đạt số tiền mua để nhận phần thưởng. Làm mới hàng ngày.'],
  1017: ['Gói quà mỗi ngày', 'Nhận gói quà phúc lợi, làm mới mỗi ngày.'],
  1018: [
    'Hoàn trả cuộn triệu hồi',
    'Hoàn trả 20% tổng số lượng triệu hồi cao cấp đã sử dụng, chỉ hoàn trả một lần.',
  ],
  1019: ['Gói xã hội', 'Mời bạn bè liên kết để nhận phần thưởng.'],
  1020: ['Thẻ tháng miễn phí', ''],
});
