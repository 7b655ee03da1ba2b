/*
 * Gives each listed command source a Thai label, keyed by the enum's own values.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

/**
 * Computed keys keep the labels tied to `CmdSource` if its values change.
 */
export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'หลอมรวมฮีโร่',
  [CmdSource.HERO_ASCEND]: 'ขึ้นดาวฮีโร่',
  [CmdSource.SUMMON_BASIC]: 'อัญเชิญพื้นฐาน',
  [CmdSource.SUMMON_PREMIUM]: 'อัญเชิญระดับสูง',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'อัญเชิญธีม (รับ)',
};
