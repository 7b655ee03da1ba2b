/*
 * Labels hero sources in Italian; the heroSummon condition inserts them after "con", so they are
 * noun phrases without an article.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fusione eroe',
  [CmdSource.HERO_ASCEND]: 'Ascensione eroe',
  [CmdSource.SUMMON_BASIC]: 'Evocazione base',
  [CmdSource.SUMMON_PREMIUM]: 'Evocazione premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Evocazione tematica (riscatta)',
};
