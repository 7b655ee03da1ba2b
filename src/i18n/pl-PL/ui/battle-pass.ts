/*
 * Provides the Polish battle pass text for quests, points and the reset conditions.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * resetTips has its limits, fewer than 30 days left and at least 800 points, written into the
 * string, so a rule change means editing the text.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Dzienne',
  helpTips: [
    'Wykonuj zadania, aby zdobywać punkty karnetu bojowego i odblokowywać nagrody.',
    'Aktywuj ścieżkę premium, aby otrzymywać dodatkowe nagrody na każdym poziomie.',
    'Pod koniec sezonu możesz zresetować karnet, jeśli spełniasz warunki.',
  ],
  loginToday: 'Zaloguj się dzisiaj',
  point: 'Punkty karnetu',
  resetTips: [
    'Najpierw odbierz wszystkie dostępne nagrody.',
    'Reset jest możliwy, gdy zostało mniej niż 30 dni i masz co najmniej 800 punktów.',
    'Reset usuwa wszystkie punkty i wymaga ponownej aktywacji dodatkowych nagród.',
  ],
  seasonalQuest: 'Sezonowe',
  weeklyQuest: 'Tygodniowe',
};
