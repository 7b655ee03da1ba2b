/*
 * Holds the Polish text for guilds, from creating and joining one to running it. The groups follow
 * the guild's features: badge, boss, skills, election, member management, entry requirements,
 * name, notice and log. Actions that affect a member or the leadership pair a button label with a
 * confirmation question in tips. Where the question names a player, it is a template that takes
 * that player as its argument. Limits for names, notices and entry requirements are passed in,
 * whereas the boss, election and rejoin rules have their figures written into the sentences.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

/**
 * In the confirmations, {1} sits inside a token: 42 turns [player:{1}] into [player:42], so the
 * argument must be what that token expects, not a display name. demote always refers to
 * guildPosition.0 and promote to guildPosition.1, so each question suits only that target rank. In
 * minCp and minLevel, max and min describe the bounds of the requirement being set, not a player's
 * own power or level. name.minWidth needs plural forms, giving "4 znaki" but "6 znaków". The 20
 * 000 contribution in claimTips and the three days in election must be edited here if those rules
 * change.
 */
export const guild: typeof english.guild = {
  badge: {
    description: 'Dotknij godła, aby je zmienić.',
    dialog: 'Wybierz godło gildii',
  },
  boss: {
    battleGain: 'Nagrody za walkę',
    challenge: 'Walcz',
    challengeTimes: 'Próby wyzwania',
    claimTips: [
      'Wydaj diamenty, aby odebrać nagrody za bossów sprzed twojego dołączenia.',
      'Gdy twój wkład przekroczy 20 000, odbierzesz je za darmo.',
    ],
    damages: 'Ranking obrażeń',
    helpTips: [
      'Zadawaj obrażenia bossom gildii i zdobywaj nagrody zależne od miejsca.',
      'Liczba wyzwań dziennie jest ograniczona.',
      'Odbiór nagród sprzed twojego dołączenia może kosztować diamenty, chyba że masz odpowiednio duży wkład.',
    ],
    label: 'Boss gildii',
    notParticipated: 'Bez udziału',
    skipBattle: 'Pomiń walkę',
  },
  buff: {
    helpTips: [
      'Umiejętności gildii działają tylko na twoich bohaterów.',
      'Zachowasz umiejętności gildii, gdy odejdziesz i dołączysz do innej.',
    ],
    label: 'Umiejętności gildii',
    resetTips: 'Reset umiejętności zwróci całe zużyte złoto i materiały.',
    upgrade1: 'Ulepsz 1',
    upgrade5: 'Ulepsz 5',
  },
  changeName: 'Zmień nazwę gildii',
  configTitle: 'Ustawienia gildii',
  create: 'Utwórz',
  demote: {
    label: 'Zdegraduj',
    tips: createTemplate(
      'Czy na pewno chcesz zdegradować gracza [player:{1}] do rangi „[enum:guildPosition.0]”?',
    ),
  },
  donate: 'Darowizna',
  election: {
    helpTips: [
      'Jeśli gildia nie ma Lidera albo Lider jest offline od ponad 3 dni, członkowie mogą kandydować na Lidera.',
      'Wybory trwają 3 dni, a nowym Liderem zostaje kandydat z największym wkładem.',
    ],
    label: 'Kandyduj',
    tips: 'Czy na pewno chcesz kandydować na Lidera Gildii?',
  },
  helpTips: [
    'Przekazuj darowizny, aby zdobywać wkład i monety gildii.',
    'Walcz z bossem gildii i rozwijaj umiejętności gildii, by wspólnie rosnąć w siłę.',
  ],
  kickOut: {
    label: 'Wyrzuć',
    tips: createTemplate('Czy na pewno chcesz wyrzucić gracza [player:{1}] z gildii?'),
  },
  list: {
    empty: 'Nie znaleziono gildii',
    label: 'Lista gildii',
  },
  log: {
    empty: 'Brak wpisów w dzienniku',
    label: 'Dziennik gildii',
  },
  member: {
    badge: 'Gildia',
    count: 'Członkowie',
    empty: 'Brak członków',
    label: 'Członkowie gildii',
  },
  minCp: {
    description: 'Minimalna siła bojowa potrzebna do dołączenia',
    label: 'Min. siła bojowa',
    max: createTemplate('Maksymalny limit siły bojowej to {1}'),
    min: createTemplate('Minimalny limit siły bojowej to {1}'),
  },
  minLevel: {
    description: 'Minimalny poziom potrzebny do dołączenia',
    label: 'Wymagany poziom',
    max: createTemplate('Maksymalny limit poziomu to {1}'),
    min: createTemplate('Minimalny limit poziomu to {1}'),
  },
  name: {
    invalid: 'Nazwa gildii nie może zawierać znaków specjalnych, dozwolona jest jedna spacja w środku',
    label: 'Nazwa gildii',
    maxWidth: createTemplate('Nazwa gildii nie może przekraczać {1} znaków.'),
    minWidth: createTemplate(
      'Nazwa gildii musi mieć co najmniej {1, plural, one {# znak} few {# znaki} many {# znaków} other {# znaku}}.',
    ),
  },
  notice: {
    description: 'Ogłoszenie gildii widoczne dla wszystkich członków',
    empty: 'Brak ogłoszenia',
    label: 'Ogłoszenie',
    max: createTemplate('Ogłoszenie może mieć co najwyżej {1} znaków.'),
  },
  notJoined: 'Bez gildii',
  promote: {
    label: 'Awansuj',
    tips: createTemplate(
      'Czy na pewno chcesz awansować gracza [player:{1}] do rangi „[enum:guildPosition.1]”?',
    ),
  },
  quit: {
    label: 'Opuść',
    tips: 'Do innej gildii możesz dołączyć dopiero dzień po odejściu z obecnej.',
  },
  settings: {
    badge: 'Zmień godło',
    config: 'Edytuj ustawienia',
    name: 'Zmień nazwę',
  },
  transfer: {
    label: 'Przekaż',
    tips: createTemplate('Czy na pewno chcesz przekazać gildię graczowi [player:{1}]?'),
  },
};
