/*
 * Labels five command sources in German, using computed enum members as keys so entries follow the
 * enum's values.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Heldenfusion',
  [CmdSource.HERO_ASCEND]: 'Heldenaufstieg',
  [CmdSource.SUMMON_BASIC]: 'Grundbeschwörung',
  [CmdSource.SUMMON_PREMIUM]: 'Premium-Beschwörung',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Themen-Beschwörung (Abholen)',
};
