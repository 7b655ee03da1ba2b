/*
 * Gives Spanish names to the ways of obtaining a hero, keyed by the values of CmdSource.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

/**
 * The heroSummon condition inserts these names after "de", as in "Obtener 3 héroes de Invocación
 * básica".
 */
export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fusión de héroe',
  [CmdSource.HERO_ASCEND]: 'Ascenso de héroe',
  [CmdSource.SUMMON_BASIC]: 'Invocación básica',
  [CmdSource.SUMMON_PREMIUM]: 'Invocación premium',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Invocación temática (reclamar)',
};
