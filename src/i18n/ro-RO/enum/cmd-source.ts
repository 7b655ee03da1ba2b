/*
 * Maps hero fusion, ascension and summoning sources to Romanian labels.
 */
import type * as english from '@/i18n/en-US/enum/cmd-source';
import { CmdSource } from '@/proto-enums';

/**
 * Computed keys follow the enum's values, so renumbering it cannot shift a label onto another
 * source.
 */
export const cmdSource: typeof english.cmdSource = {
  [CmdSource.HERO_FUSE]: 'Fuziune erou',
  [CmdSource.HERO_ASCEND]: 'Ascensiune erou',
  [CmdSource.SUMMON_BASIC]: 'Invocare de bază',
  [CmdSource.SUMMON_PREMIUM]: 'Invocare avansată',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Invocare tematică (revendicare)',
};
