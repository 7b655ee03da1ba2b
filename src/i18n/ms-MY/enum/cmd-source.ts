import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fusi Wira',
  [CmdSource.HERO_ASCEND]: 'Kenaikan Bintang Wira',
  [CmdSource.SUMMON_BASIC]: 'Seruan Asas',
  [CmdSource.SUMMON_PREMIUM]: 'Seruan Premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Seruan Bertema (Tuntut)',
};
