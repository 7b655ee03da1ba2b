/*
 * Maps five command sources to Korean labels, using the enum members as keys so that renumbering
 * them cannot shift a label.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: '영웅 합성',
  [CmdSource.HERO_ASCEND]: '영웅 승급',
  [CmdSource.SUMMON_BASIC]: '일반 소환',
  [CmdSource.SUMMON_PREMIUM]: '고급 소환',
  [CmdSource.SUMMON_THEMED_CLAIM]: '테마 소환 (수령)',
};
