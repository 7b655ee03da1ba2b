/*
 * Provides the fixed Vietnamese text for the arena screens, with no templates involved.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * hubHelpTips covers the choice between solo and team arena, helpTips the solo rules. The
 * statement that both modes share season, tickets and shop must stay true to the game's rules.
 */
export const arena: typeof english.arena = {
  attack: 'Tấn công',
  buyTickets: 'Mua vé',
  dailyRewards: 'Hàng ngày',
  defend: 'Phòng thủ',
  freeTimes: 'Miễn phí',
  helpTips: [
    'Hãy đặt đội hình phòng thủ trước khi tham gia mùa.',
    'Thắng trận tấn công nhận điểm và phần thưởng; xếp hạng ngày và mùa có thêm thưởng.',
    'Mỗi ngày có số lượt thách đấu miễn phí giới hạn; mua thêm bằng Kim cương.',
  ],
  hubHelpTips: [
    'Chọn Đấu trường tự do để đấu đơn xếp hạng, hoặc Đấu trường đội để chiến cùng đội ba người.',
    'Hai chế độ dùng chung mùa giải, vé thách đấu và Cửa hàng Đấu trường.',
  ],
  replays: 'Xem lại',
  resultTitle: 'Kết quả',
  score: 'Điểm',
  seasonRewards: 'Mùa',
  skipBattle: 'Bỏ qua trận',
  soloName: 'Đấu trường tự do',
};
