/*
 * Holds the Vietnamese text for a player's avatar, crystals, menu actions, name and online status.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * The crystal texts describe a one-way exchange, crystals into diamonds and never back, which
 * convertTips must keep clear. The name limits take their number as {1}, so 12 in maxWidth reads
 * 'không được vượt quá 12 ký tự'.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Ảnh đại diện',
    description: 'Chạm vào ảnh để đổi',
  },
  crystal: {
    convert: 'Đổi thành Kim cương',
    convertTips: 'Không thể đổi Kim cương ngược lại thành Tinh thể',
  },
  deleted: '[Đã xóa]',
  identifier: 'ID',
  leaderboardTips: 'Bảng xếp hạng chỉ hiện người chơi hoạt động trong 3 ngày gần đây.',
  lineup: {
    tips: 'Chạm vào anh hùng để xem chi tiết',
  },
  me: 'Tôi',
  menu: {
    add: 'Kết bạn',
    block: 'Chặn',
    chat: 'Chat',
    mail: 'Thư',
    report: 'Báo cáo',
    view: 'Xem',
  },
  name: {
    change: 'Đổi tên',
    create: {
      cardTitle: 'Tạo nhân vật',
      submit: 'Tạo',
    },
    invalid: 'Không được dùng ký tự đặc biệt. Cho phép một dấu cách ở giữa.',
    label: 'Tên nhân vật',
    maxWidth: createTemplate('Tên nhân vật không được vượt quá {1} ký tự'),
    minWidth: createTemplate('Tên nhân vật phải có ít nhất {1} ký tự'),
    random: 'Ngẫu nhiên',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
