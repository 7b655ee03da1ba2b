/*
 * Holds the Vietnamese text for world boss fights, damage ranking, recent records and the idle
 * bonus earned by a kill.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * idleBonusDesc takes the amount as {1}, what is boosted as {2} and the duration as {3}. The
 * templates add no percent sign, so a value such as '50%' for rankGainPct must bring its own. The
 * limit of 10 records is written in both helpTips and historyHint, and a change has to reach both.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Thưởng trận đấu',
  challenge: 'Thách đấu',
  challengeTimes: 'Lượt thách đấu',
  damages: 'Xếp hạng sát thương',
  detailHint: 'Chạm để xem chi tiết',
  helpTips: [
    'Boss thế giới xuất hiện theo lịch. Hãy thách đấu trước khi chúng trốn thoát.',
    'Chỉ giữ 10 bản ghi mới nhất; hãy nhận thưởng kịp thời.',
    'Hạ boss thế giới được cộng thưởng treo máy chiến dịch trong thời gian có hạn.',
  ],
  history: 'Bản ghi gần đây',
  historyEmpty: 'Chưa có bản ghi',
  historyHint: 'Chỉ giữ 10 bản ghi boss thế giới mới nhất. Hãy nhận thưởng kịp thời.',
  idleBonus: 'Phúc lành hạ gục',
  idleBonusActive: createTemplate('+{1} {2} treo máy'),
  idleBonusClaimHint:
    'Áp dụng theo trạng thái phúc lành khi bạn nhận thưởng treo máy. Boss trốn thoát thì không có phúc lành.',
  idleBonusDesc: createTemplate('Hạ boss thế giới này nhận +{1} {2} treo máy chiến dịch trong {3}.'),
  killGain: 'Thưởng hạ gục',
  killNotice: createTemplate('Boss thế giới đã bị {1} đánh bại'),
  myDamage: 'Sát thương của tôi',
  notParticipated: 'Vắng mặt',
  outcomeEscaped: 'Đã trốn thoát',
  outcomeKilled: 'Đã bị hạ',
  rankGainPct: createTemplate('Phần thưởng {1}'),
  skipBattle: 'Bỏ qua trận',
};
