/*
 * Provides the Vietnamese text of the battle screen: controls, combat log, statistics and results.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates take named arguments, so a sentence may reorder them as long as the names stay
 * unchanged. Paired entries differ in whether a cause is given: damage names the actor and skill,
 * decHealth just the target and the loss; castBuff and addBuff split the same way. The round line
 * uses a positional argument instead, so 4 gives "Vòng 4".
 */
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
    addBuff: createTemplate('{target} nhận {buff}'),
    castBuff: createTemplate('{actor} dùng {skill} khiến {target} nhận {buff}'),
    damage: createTemplate('{actor} dùng {skill} lên {target}, gây {value} sát thương'),
    decHealth: createTemplate('{target} chịu {value} sát thương'),
    gainEnergy: createTemplate('{target} nhận {value} năng lượng'),
    heal: createTemplate('{actor} dùng {skill} lên {target}, hồi {value} HP'),
    label: 'Nhật ký chiến đấu',
    loseEnergy: createTemplate('{target} mất {value} năng lượng'),
    round: createTemplate('Vòng {1}'),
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
