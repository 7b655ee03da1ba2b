import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'Chưa mang thần khí',
  audio: {
    mute: 'Tắt nhạc và âm thanh trận đấu',
    unmute: 'Bật nhạc và âm thanh trận đấu',
  },
  auto: 'Auto',
  autoStop: 'Dừng',
  back: 'Hàng sau',
  berserk: {
    attackBonus: createTemplate('Tấn công +{1}'),
    label: 'Cuồng bạo',
  },
  block: 'Chặn',
  defeat: 'Thất bại',
  front: 'Hàng trước',
  log: {
    apply: 'áp dụng',
    buffGain: 'nhận',
    damageUnit: ' sát thương',
    deals: 'gây',
    energyUnit: ' năng lượng',
    gain: 'nhận',
    healUnit: ' HP',
    label: 'Nhật ký chiến đấu',
    receive: 'chịu',
    reduce: 'mất',
    restore: 'hồi',
    round: createTemplate('Vòng {1}'),
    to: 'cho',
    use: 'dùng',
  },
  next: 'Tiếp',
  rerun: 'Xem lại',
  sceneAnimation: {
    disable: 'Tắt hiệu ứng cảnh trận đấu',
    enable: 'Bật hiệu ứng cảnh trận đấu',
  },
  skip: 'Đến cuối trận',
  stat: {
    attack: 'Tấn công',
    damage: 'Sát thương',
    defend: 'Phòng thủ',
    heal: 'Hồi máu',
    label: 'Thống kê trận',
  },
  timeUp: 'Không còn vòng nào',
  title: 'Chiến đấu',
  victory: 'Chiến thắng',
};
