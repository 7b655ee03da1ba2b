/*
 * Holds the Polish text for adventure mode: quests, auto-walk, the box of saved places, the help
 * entries and the world map. Fixed wording is a plain string, while text with values goes through
 * createTemplate and is filled in later. The English object is imported as a type only, so it sets
 * the shape to match but adds nothing at run time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * recordSummary depends on argument order: 3, 15, 10 and 5 give "Zapisano 3/15 (Podstawa 10 + VIP
 * 5)". claimedTips takes a named value, name, instead.
 */
export const adventure: typeof english.adventure = {
  accept: 'Przyjmij',
  autoWalkStoppedForAcceptableQuest:
    'Dostępne jest nowe zadanie. Automatyczny marsz został zatrzymany. Możesz to zmienić w Ustawieniach.',
  claim: 'Odbierz',
  claimedTips: createTemplate('Zadanie ukończone: {name}'),
  dawnBox: {
    available: 'Zapisz miejsce',
    desc: 'Skrzynia Świtu zapisuje miejsca na mapie. Dotknij zapisanego miejsca, aby szybko do niego wrócić.',
    label: 'Skrzynia Świtu',
    pin: 'Przypnij',
    recordSummary: createTemplate('Zapisano {1}/{2} (Podstawa {3} + VIP {4})'),
  },
  focus: 'Pokaż moją pozycję',
  givenBy: 'Zleca',
  goals: 'Cele zadania',
  guide: 'Wskazówka',
  helpTips: [
    'Przyjmuj zadania od postaci i wypełniaj ich cele na mapie.',
    'Zapisuj miejsca w Skrzyni Świtu, aby szybko do nich wracać.',
    'Mapa świata pokazuje, jak łączą się krainy. Aby zbadać krainę, musisz do niej dotrzeć.',
  ],
  nextStep: 'Dalej',
  npc: 'Postacie',
  players: 'Inni gracze',
  prevStep: 'Wstecz',
  quest: 'Zadanie',
  questsEmpty: 'Brak aktywnych zadań',
  removeConfirm: 'Czy na pewno chcesz porzucić to zadanie?',
  returnTo: 'Wróć do',
  rewards: 'Nagrody',
  stopAutoWalk: 'Stop',
  unlockHint: createTemplate('Tryb Przygody odblokowuje się na poz. {1}'),
  wiki: {
    empty: 'Brak pasujących wpisów',
    label: 'Pomoc',
    transfer: 'Teleportuj',
    travel: 'Idź',
  },
  worldMap: {
    desc: 'Pokazuje, jak łączą się wielkie krainy. W obrębie krainy poruszasz się pieszo.',
    label: 'Mapa świata',
    regionNotVisited: 'Nie znasz jeszcze tej krainy, więc jej dokładna mapa jest niedostępna.',
  },
};
