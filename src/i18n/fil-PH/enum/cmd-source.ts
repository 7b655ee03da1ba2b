/*
 * Maps five hero fusing, ascending and summoning commands to Filipino labels, using CmdSource
 * members as computed keys.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

/**
 * CmdSource is needed at run time for these keys, so its import cannot become type-only.
 */
export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fuse ng Bayani',
  [CmdSource.HERO_ASCEND]: 'Ascend ng Bayani',
  [CmdSource.SUMMON_BASIC]: 'Basic Summon',
  [CmdSource.SUMMON_PREMIUM]: 'Premium Summon',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Themed summon (kunin)',
};
