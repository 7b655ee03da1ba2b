/*
 * Labels summon and hero commands by CmdSource value; typing against the English table makes a
 * missing key a compile error.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: '英雄合成',
  [CmdSource.HERO_ASCEND]: '英雄升星',
  [CmdSource.SUMMON_BASIC]: '基礎召喚',
  [CmdSource.SUMMON_PREMIUM]: '高級召喚',
  [CmdSource.SUMMON_THEMED_CLAIM]: '主題召喚（領取）',
};
