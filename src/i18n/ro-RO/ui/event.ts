import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Revendică toate recompensele pentru a o obține pe cea finală',
  },
  checkIn: {
    day: 'Ziua curentă',
  },
  go: 'Mergi',
  levelingFund: {
    expBonusTip:
      'După activare, EXP primită de jucător crește cu 30% cât timp nivelul tău este cu peste 10 sub cel mai mare din clasamentele Campanie și Putere de luptă. Cel mai mare nivel se actualizează periodic.',
    totalBasic: 'Total recompense de bază',
    totalExtra: 'Total recompense extra',
    totalRewards: 'Total recompense',
  },
  monthlyPass: {
    dailyGain: 'Recompense zilnice',
    gain: 'Recompensă instant',
    helpTip: 'Fiecare achiziție prelungește recompensele cu 30 de zile.',
    remainingDays: 'Zile rămase',
  },
  payDays: {
    days: 'Zile',
  },
  paySum: {
    amount: 'Total cheltuit',
  },
  remaining: 'Rămas',
  sevenDayQuest: {
    nthDay: createTemplate('Ziua {1}'),
  },
  social: {
    discord: 'Recompensă Discord',
    discordTip: 'Intră pe serverul nostru Discord și revendică-ți recompensa!',
    inviteCode: {
      invalid: 'Format invalid al codului de invitație',
      max: createTemplate(
        'Codul de invitație poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
      ),
      min: createTemplate(
        'Codul de invitație trebuie să aibă cel puțin {1, plural, one {# caracter} few {# caractere} other {# de caractere}}',
      ),
      placeholder: 'Introdu codul de invitație',
    },
    link: 'Asociază',
    linked: 'Asociat',
    linkTip:
      'Introdu un cod de invitație și asociază-te pentru recompense de nivel (este nevoie de autentificare Apple sau Google; fiecare cont poate participa o singură dată).',
    referralEmpty: 'Niciun prieten invitat încă',
    referralList: 'Prieteni invitați',
    rewardsRefereeTip: 'Crește în nivel pentru a debloca recompensele fiecărei trepte',
    rewardsReferrerTip1:
      'Trimite prietenilor ID-ul de mai jos. Poți invita mai mulți (trebuie să folosească Apple sau Google; fiecare cont poate participa o singură dată).',
    rewardsReferrerTip2: 'Când un prieten crește în nivel, poți revendica cufărul treptei respective.',
    type: {
      referee: 'Recompensa invitatului',
      referrer: 'Recompensă de invitație',
    },
  },
  timedExchange: {
    dialog: 'Schimb limitat în timp',
    dropTip: 'Recompensele offline din [feat:campaign] pot conține obiecte de schimb.',
    inactive: 'Acest eveniment de schimb nu este activ acum.',
    tips: 'Poți păstra obiectele și le poți schimba la următoarea rundă a evenimentului',
  },
};
