/*
 * Labels command sources in Vietnamese, using CmdSource members as computed keys so that the
 * entries follow the enum's actual values.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Hợp thành Anh hùng',
  [CmdSource.HERO_ASCEND]: 'Thăng hạng Anh hùng',
  [CmdSource.SUMMON_BASIC]: 'Triệu hồi cơ bản',
  [CmdSource.SUMMON_PREMIUM]: 'Triệu hồi cao cấp',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Triệu hồi chủ đề (Nhận)',
};
