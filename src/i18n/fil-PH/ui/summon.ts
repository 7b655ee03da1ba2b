import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Summon ×1} other {Summon ×10}}'),
  diamondSummon: 'Diamond Summon',
  diamondSummonTip: 'Mag-summon ng isang 5-star na bayani at makakuha ng 30 points?',
  free: 'Libre',
  helpTips: [
    'Libre ang Basic Summon bawat 8 oras, ang Premium Summon isang beses bawat araw.',
    'May Summon Shard din ang bawat summon. Mag-ipon nang sapat para tumawag ng 5-star na bayani.',
  ],
  normal: 'I-summon',
  point: {
    diamond: 'Diamond Summon',
    premium: 'Mga Premium Summon',
    seer: 'Mga Seer Summon',
    total: 'Points',
  },
  seer: 'Seer',
  seerHelpTips: [
    'Tumatawag ang Seer Summon ng mga bayani ng paksyong pipiliin mo.',
    'Gastusin ang Relic ng Seer sa mga bayani sa Tindahan ng Summon.',
  ],
  skip: 'Laktawan',
  themed: 'May Tema',
  themedClaimTips: 'Kapag nakakuha ka na ng reward, mabubura ang points mo pagkatapos ng countdown.',
  themedHelpTips: [
    'Bawat Diamond Summon ay may 5-star na bayani at 30 points.',
    'Bawat Premium Summon ay may 1 point.',
    'Bawat Seer Summon ay may 2 points.',
    'Kapareho ng sa Tindahan ng Summon ang halaga ng pagpapalit ng bayani.',
    "Ang mga bayaning Liwanag at Shadow ay sa isa't isa lang maipapalit, ganoon din ang sa ibang paksyon.",
  ],
  vote: 'Bumoto',
  voteHelpTips: [
    'May isang libreng boto ka bawat araw.',
    'Binibilang na 10 ang botong binayaran ng Diamante.',
    'Ang bayaning may pinakamaraming boto ang susunod na tampok.',
  ],
  votes: 'Mga Boto',
};
