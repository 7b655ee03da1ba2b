/*
 * Holds the Polish text for limited-time and recurring events, grouped by event: check-in,
 * leveling fund, monthly pass, spending rewards, seven-day quests, social rewards and timed
 * exchange. The social group serves both sides of an invitation, the referrer who shares an ID and
 * the referee who enters it as a code. Labels used outside a single event, such as go and
 * remaining, sit at the top level.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * expBonusTip describes a strict gap: with a top level of 60, a player at 49 is 11 behind and gets
 * the 30% bonus, while one at 50 is exactly 10 behind and does not. That figure and the 30 days of
 * monthlyPass are part of the wording, not arguments. dropTip carries the token [feat:campaign],
 * which must be kept intact.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Odbierz wszystkie nagrody, aby zdobyć nagrodę końcową',
  },
  checkIn: {
    day: 'Bieżący dzień',
  },
  go: 'Idź',
  levelingFund: {
    expBonusTip:
      'Po aktywacji zdobywasz o 30% więcej EXP gracza, dopóki twój poziom jest o ponad 10 niższy od najwyższego w rankingach Kampanii i Siły bojowej. Najwyższy poziom jest okresowo aktualizowany.',
    totalBasic: 'Nagrody podstawowe łącznie',
    totalExtra: 'Nagrody dodatkowe łącznie',
    totalRewards: 'Nagrody łącznie',
  },
  monthlyPass: {
    dailyGain: 'Codzienne nagrody',
    gain: 'Nagroda natychmiastowa',
    helpTip: 'Każdy zakup przedłuża nagrody o 30 dni.',
    remainingDays: 'Pozostałe dni',
  },
  payDays: {
    days: 'Dni',
  },
  paySum: {
    amount: 'Wydano łącznie',
  },
  remaining: 'Pozostało',
  sevenDayQuest: {
    nthDay: createTemplate('Dzień {1}'),
  },
  social: {
    discord: 'Nagroda za Discord',
    discordTip: 'Dołącz do naszego serwera na Discordzie i odbierz nagrodę!',
    inviteCode: {
      invalid: 'Nieprawidłowy format kodu zaproszenia',
      max: createTemplate('Kod zaproszenia nie może przekraczać {1} znaków'),
      min: createTemplate('Kod zaproszenia musi mieć co najmniej {1} znaków'),
      placeholder: 'Wpisz kod zaproszenia',
    },
    link: 'Połącz',
    linked: 'Połączono',
    linkTip:
      'Wpisz kod zaproszenia i połącz konta, aby odbierać nagrody za poziomy (wymagane logowanie przez Apple lub Google; każde konto Apple lub Google może wziąć udział tylko raz).',
    referralEmpty: 'Nie masz jeszcze zaproszonych znajomych',
    referralList: 'Lista zaproszonych',
    rewardsRefereeTip: 'Zdobywaj poziomy, aby odblokować kolejne nagrody',
    rewardsReferrerTip1:
      'Udostępnij znajomym poniższe ID, aby się połączyć. Możesz zaprosić wielu znajomych (muszą logować się przez Apple lub Google; każde konto Apple lub Google może wziąć udział tylko raz).',
    rewardsReferrerTip2:
      'Gdy znajomy zdobywa poziomy, możesz odbierać skrzynie z nagrodami za kolejne progi.',
    type: {
      referee: 'Nagroda zaproszonego',
      referrer: 'Nagroda za polecenie',
    },
  },
  timedExchange: {
    dialog: 'Limitowana wymiana',
    dropTip: 'Nagrody offline trybu „[feat:campaign]” mogą zawierać przedmioty wymiany.',
    inactive: 'To wydarzenie wymiany nie jest teraz aktywne.',
    tips: 'Możesz zachować przedmioty i wymienić je podczas następnej edycji wydarzenia',
  },
};
