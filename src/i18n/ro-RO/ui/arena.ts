import type * as english from '@/i18n/en-US/ui/arena';

export const arena: typeof english.arena = {
  attack: 'Atac',
  buyTickets: 'Cumpără tichete',
  dailyRewards: 'Zilnic',
  defend: 'Apărare',
  freeTimes: 'Gratuit',
  helpTips: [
    'Alege o formație de apărare înainte de a intra în sezon.',
    'Atacurile câștigate aduc puncte și recompense; clasamentele zilnice și de sezon oferă și altele.',
    'Ai un număr limitat de provocări gratuite pe zi; altele se cumpără cu diamante.',
  ],
  hubHelpTips: [
    'Alege Arena liberă pentru lupte individuale sau Arena de echipă pentru lupte în trei.',
    'Ambele moduri au același sezon, aceleași tichete și același Magazin Arenă.',
  ],
  replays: 'Reluări',
  resultTitle: 'Rezultate',
  score: 'Puncte',
  seasonRewards: 'Sezon',
  skipBattle: 'Sari peste luptă',
  soloName: 'Arena liberă',
};
