/*
 * Names hero fusion, ascension and the summon kinds in Russian, keyed by CmdSource values. The
 * heroSummon condition text points here through [enum:cmdSource.{source}].
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Слияние героев',
  [CmdSource.HERO_ASCEND]: 'Возвышение героя',
  [CmdSource.SUMMON_BASIC]: 'Базовый призыв',
  [CmdSource.SUMMON_PREMIUM]: 'Премиум-призыв',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Тематический призыв (получение)',
};
