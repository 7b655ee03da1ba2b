/*
 * Provides the Polish arena text, all of it fixed strings, with its keys checked against the
 * English object.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * helpTips explains the season, its rewards and the daily free attempts; hubHelpTips explains the
 * choice between solo and three-person team modes, which share one season.
 */
export const arena: typeof english.arena = {
  attack: 'Atakuj',
  buyTickets: 'Kup bilety',
  dailyRewards: 'Dzienne',
  defend: 'Obrona',
  freeTimes: 'Darmowe',
  helpTips: [
    'Przed dołączeniem do sezonu ustaw skład obronny.',
    'Wygrane ataki dają punkty rankingowe i nagrody. Dodatkowe nagrody przynoszą rankingi dzienny i sezonowy.',
    'Każdego dnia masz kilka darmowych wyzwań. Kolejne możesz kupić za diamenty.',
  ],
  hubHelpTips: [
    'Wybierz Arenę solo, aby walczyć w pojedynkę, albo Arenę drużynową, aby walczyć w trzyosobowej drużynie.',
    'Oba tryby mają wspólny sezon, bilety wyzwań i Sklep areny.',
  ],
  replays: 'Powtórki',
  resultTitle: 'Wyniki',
  score: 'Punkty',
  seasonRewards: 'Sezon',
  skipBattle: 'Pomiń walkę',
  soloName: 'Arena solo',
};
