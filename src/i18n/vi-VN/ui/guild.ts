/*
 * Provides the Vietnamese text for the guild screens, from creating, joining and configuring a
 * guild to its boss, skills, donations and leader election. The demote, promote, kickOut and
 * transfer groups pair a label with a confirmation template that names a player, while quit has no
 * one to name and uses a plain string. The minCp, minLevel, name and notice groups combine field
 * labels with limit messages, where {1} is the limit.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

/**
 * In the member confirmations the placeholder sits inside a reference: filling '[player:{1}]' with
 * 42 gives '[player:42]', so the value must suit that reference. The new rank is fixed in the
 * text, member for demote and officer for promote, so neither template fits another rank. Game
 * rules are literal numbers too: boss rewards are free above 20.000 contribution, where the dot
 * groups thousands, and an election opens once the leader has been offline for more than 3 days
 * and then runs for 3 days. A changed rule needs these sentences edited as well.
 */
export const guild: typeof english.guild = {
  badge: {
    description: 'Chạm vào huy hiệu để đổi.',
    dialog: 'Chọn huy hiệu bang hội',
  },
  boss: {
    battleGain: 'Thưởng trận đấu',
    challenge: 'Thách đấu',
    challengeTimes: 'Lượt thách đấu',
    claimTips: [
      'Dùng Kim cương để nhận thưởng boss có từ trước khi bạn gia nhập.',
      'Bạn có thể nhận miễn phí khi cống hiến vượt 20.000.',
    ],
    damages: 'Xếp hạng sát thương',
    helpTips: [
      'Gây sát thương lên boss bang hội để nhận thưởng theo thứ hạng.',
      'Số lượt thách đấu mỗi ngày có giới hạn.',
      'Thưởng có từ trước khi bạn gia nhập có thể cần Kim cương, trừ khi cống hiến của bạn đủ cao.',
    ],
    label: 'Boss bang hội',
    notParticipated: 'Không tham gia',
    skipBattle: 'Bỏ qua trận',
  },
  buff: {
    helpTips: [
      'Kỹ năng bang hội chỉ có tác dụng với anh hùng của bạn.',
      'Kỹ năng bang hội được giữ lại khi bạn rời bang và gia nhập bang khác.',
    ],
    label: 'Kỹ năng bang hội',
    resetTips: 'Đặt lại kỹ năng sẽ hoàn trả toàn bộ Vàng và nguyên liệu đã dùng.',
    upgrade1: 'Nâng 1',
    upgrade5: 'Nâng 5',
  },
  changeName: 'Đổi tên bang hội',
  configTitle: 'Cài đặt bang hội',
  create: 'Tạo',
  demote: {
    label: 'Giáng chức',
    tips: createTemplate('Xác nhận giáng chức [player:{1}] thành [enum:guildPosition.member]?'),
  },
  donate: 'Quyên góp',
  election: {
    helpTips: [
      'Nếu không có bang chủ, hoặc bang chủ offline quá 3 ngày, thành viên có thể tranh cử bang chủ.',
      'Cuộc bầu kéo dài 3 ngày; ứng viên có cống hiến cao nhất trở thành bang chủ mới.',
    ],
    label: 'Tranh cử bang chủ',
    tips: 'Bạn có chắc muốn tranh cử bang chủ?',
  },
  helpTips: [
    'Quyên góp để nhận cống hiến và xu bang hội.',
    'Tham gia hoạt động như Boss bang hội và Kỹ năng bang hội để cùng mạnh hơn.',
  ],
  kickOut: {
    label: 'Trục xuất',
    tips: createTemplate('Xác nhận trục xuất [player:{1}] khỏi bang hội?'),
  },
  list: {
    empty: 'Không tìm thấy bang hội',
    label: 'Danh sách bang hội',
  },
  log: {
    empty: 'Chưa có nhật ký',
    label: 'Nhật ký bang hội',
  },
  member: {
    badge: 'Bang hội',
    count: 'Thành viên',
    empty: 'Không có thành viên',
    label: 'Thành viên bang hội',
  },
  minCp: {
    description: 'Lực chiến tối thiểu để gia nhập',
    label: 'Lực chiến tối thiểu',
    max: createTemplate('Giới hạn lực chiến tối đa là {1}'),
    min: createTemplate('Giới hạn lực chiến tối thiểu là {1}'),
  },
  minLevel: {
    description: 'Cấp tối thiểu để gia nhập',
    label: 'Cấp yêu cầu',
    max: createTemplate('Giới hạn cấp độ tối đa là {1}'),
    min: createTemplate('Giới hạn cấp độ tối thiểu là {1}'),
  },
  name: {
    invalid: 'Tên bang hội không được chứa ký tự đặc biệt; cho phép một dấu cách ở giữa.',
    label: 'Tên bang hội',
    maxWidth: createTemplate('Tên bang hội không được vượt quá {1} ký tự'),
    minWidth: createTemplate('Tên bang hội phải có ít nhất {1} ký tự'),
  },
  notice: {
    description: 'Thông báo bang hội, mọi thành viên đều thấy',
    empty: 'Chưa có thông báo',
    label: 'Thông báo',
    max: createTemplate('Thông báo tối đa {1} ký tự'),
  },
  notJoined: 'Chưa có bang hội',
  promote: {
    label: 'Thăng chức',
    tips: createTemplate('Xác nhận thăng chức [player:{1}] thành [enum:guildPosition.officer]?'),
  },
  quit: {
    label: 'Rời bang',
    tips: 'Sau khi rời bang hội, hôm sau bạn mới có thể gia nhập bang khác.',
  },
  settings: {
    badge: 'Đổi huy hiệu',
    config: 'Sửa cài đặt',
    name: 'Đổi tên',
  },
  transfer: {
    label: 'Chuyển nhượng',
    tips: createTemplate('Xác nhận chuyển nhượng bang hội cho [player:{1}]?'),
  },
};
