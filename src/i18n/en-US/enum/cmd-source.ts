import { namesById } from '@/i18n-shared/text-tables';
import { CmdSource } from '@/proto-enums';

/** Only these sources appear in texts, for example in "Get 2 heroes from Basic Summon". */
export const cmdSource = namesById({
  [CmdSource.HERO_FUSE]: 'Hero Fuse',
  [CmdSource.HERO_ASCEND]: 'Hero Ascend',
  [CmdSource.SUMMON_BASIC]: 'Basic Summon',
  [CmdSource.SUMMON_PREMIUM]: 'Premium Summon',
  [CmdSource.SUMMON_THEMED_CLAIM]: 'Themed Summon (Claim)',
});
