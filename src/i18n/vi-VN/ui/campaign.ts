/*
 * Provides Vietnamese text for campaign stages and their idle rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * The plural block prints its own count: 2 gives "2 giờ" in the fast reward text, and 5 gives
 * "Phần thưởng mỗi 5 giây" in idleGain, so callers pass a bare number without a unit.
 */
export const campaign: typeof english.campaign = {
  challenge: 'Thách đấu',
  clearGain: 'Thưởng vượt ải',
  fastReward: {
    desc: createTemplate('Nhận ngay phần thưởng treo máy tương đương {1, plural, one {# giờ} other {# giờ}}'),
    label: 'Thưởng nhanh',
    remaining: 'Còn lại hôm nay',
  },
  helpTips: [
    'Các ải chiến dịch mang lại phần thưởng treo máy theo thời gian.',
    'Vượt độ khó trước để mở độ khó cao hơn.',
  ],
  idleGain: createTemplate('Phần thưởng mỗi {1, plural, one {# giây} other {# giây}}'),
  progress: 'Tiến độ',
  stageGain: 'Thưởng theo ải',
  status: {
    inProgress: 'Đang diễn ra',
    notStarted: 'Chưa bắt đầu',
  },
};
