/*
 * Labels hero and summon command sources in Turkish, using CmdSource members as computed keys, so
 * the labels follow the enum's values if those change.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Kahraman Birleştirme',
  [CmdSource.HERO_ASCEND]: 'Kahraman Yükseltme',
  [CmdSource.SUMMON_BASIC]: 'Temel Çağırma',
  [CmdSource.SUMMON_PREMIUM]: 'Premium Çağırma',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Temalı Çağırma (Al)',
};
