/*
 * Names five ways of getting or upgrading heroes; the heroSummon condition inserts these names
 * through its source value.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'دمج الأبطال',
  [CmdSource.HERO_ASCEND]: 'ترقية البطل',
  [CmdSource.SUMMON_BASIC]: 'استدعاء أساسي',
  [CmdSource.SUMMON_PREMIUM]: 'استدعاء مميز',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'استدعاء مُخصّص (استلام)',
};
