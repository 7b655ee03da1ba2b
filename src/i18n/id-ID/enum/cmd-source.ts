/*
 * Labels command sources in Indonesian. CmdSource is a real runtime import because its members are
 * computed as the table's keys, whereas the English import only supplies the type.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fusi Hero',
  [CmdSource.HERO_ASCEND]: 'Kenaikan Bintang Hero',
  [CmdSource.SUMMON_BASIC]: 'Summon Dasar',
  [CmdSource.SUMMON_PREMIUM]: 'Summon Premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Summon Bertema (Klaim)',
};
