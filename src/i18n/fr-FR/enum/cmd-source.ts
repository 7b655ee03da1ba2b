/*
 * Maps some CmdSource members to French labels, using the enum members themselves as keys, so a
 * renamed member fails to compile.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fusion de héros',
  [CmdSource.HERO_ASCEND]: 'Ascension de héros',
  [CmdSource.SUMMON_BASIC]: 'Invocation de base',
  [CmdSource.SUMMON_PREMIUM]: 'Invocation premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Invocation thématique (Récupérer)',
};
