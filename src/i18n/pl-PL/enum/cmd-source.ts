/*
 * Labels command sources in Polish, keyed by enum member; the heroSummon condition text inserts
 * them through [enum:cmdSource.{source}].
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fuzja bohaterów',
  [CmdSource.HERO_ASCEND]: 'Awans bohatera',
  [CmdSource.SUMMON_BASIC]: 'Zwykłe przyzwanie',
  [CmdSource.SUMMON_PREMIUM]: 'Przyzwanie premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Przyzwanie tematyczne (Odbierz)',
};
