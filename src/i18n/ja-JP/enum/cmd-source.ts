/*
 * Supplies Japanese names for hero and summoning command sources, keyed by the values of
 * CmdSource.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: '英雄合成',
  [CmdSource.HERO_ASCEND]: '英雄昇格',
  [CmdSource.SUMMON_BASIC]: 'ノーマル召喚',
  [CmdSource.SUMMON_PREMIUM]: '高級召喚',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'テーマ召喚（受取）',
};
