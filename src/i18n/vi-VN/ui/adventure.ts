/*
 * Provides the Vietnamese interface text for adventure mode, mixing fixed strings with templates
 * where a name or number must be inserted.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * accept and claim are both "Nhận", since one Vietnamese verb covers taking a quest and taking its
 * reward. recordSummary does no arithmetic: arguments 1, 5, 3 and 2 give "Đã ghi 1/5 (Cơ bản 3 +
 * VIP 2)", so the caller must pass a total that agrees with its two parts. claimedTips takes its
 * argument by name, the other templates by position.
 */
export const adventure: typeof english.adventure = {
  accept: 'Nhận',
  autoWalkStoppedForAcceptableQuest:
    'Có nhiệm vụ mới. Tự di chuyển đã dừng. Bạn có thể đổi điều này trong Cài đặt.',
  claim: 'Nhận',
  claimedTips: createTemplate('Hoàn thành nhiệm vụ: {name}'),
  dawnBox: {
    available: 'Ghi vị trí',
    desc: 'Hộp Bình Minh ghi lại các vị trí trên bản đồ. Chạm vào vị trí đã ghi để dịch chuyển về nhanh.',
    label: 'Hộp Bình Minh',
    pin: 'Ghim',
    recordSummary: createTemplate('Đã ghi {1}/{2} (Cơ bản {3} + VIP {4})'),
  },
  focus: 'Hiện vị trí của tôi',
  givenBy: 'Người giao',
  goals: 'Mục tiêu',
  guide: 'Hướng dẫn nhiệm vụ',
  helpTips: [
    'Nhận nhiệm vụ từ NPC và hoàn thành mục tiêu trên bản đồ.',
    'Dùng Hộp Bình Minh để ghi vị trí và dịch chuyển về nhanh.',
    'Bản đồ thế giới cho thấy các vùng nối với nhau ra sao; phải đặt chân đến vùng nào mới khám phá được vùng đó.',
  ],
  nextStep: 'Tiếp',
  npc: 'NPC',
  players: 'Người chơi khác',
  prevStep: 'Trước',
  quest: 'Nhiệm vụ',
  questsEmpty: 'Không có nhiệm vụ nào',
  removeConfirm: 'Bạn có chắc muốn bỏ nhiệm vụ này?',
  returnTo: 'Trả cho',
  rewards: 'Phần thưởng',
  stopAutoWalk: 'Dừng',
  unlockHint: createTemplate('Mở khóa Chế độ Phiêu lưu ở Lv. {1}'),
  wiki: {
    empty: 'Không có mục phù hợp',
    label: 'Trợ giúp',
    transfer: 'Dịch chuyển',
    travel: 'Đi',
  },
  worldMap: {
    desc: 'Cho thấy các vùng lớn nối với nhau ra sao. Muốn di chuyển, hãy đi lại trong từng vùng.',
    label: 'Bản đồ thế giới',
    regionNotVisited: 'Bạn chưa đến vùng này nên chưa xem được bản đồ chi tiết.',
  },
};
