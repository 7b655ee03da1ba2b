/*
 * Names the sources a hero can come from. Computed enum keys tie each label to its CmdSource
 * member, whatever its value.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fusão de herói',
  [CmdSource.HERO_ASCEND]: 'Ascensão de herói',
  [CmdSource.SUMMON_BASIC]: 'Invocação básica',
  [CmdSource.SUMMON_PREMIUM]: 'Invocação Premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Invocação Temática (Resgatar)',
};
