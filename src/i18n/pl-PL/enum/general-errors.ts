import { missingConfigurationErrors, requirementErrors } from '@/i18n-shared/error-texts';
import type * as english from '@/i18n/en-US/enum/general-errors';

/** Words after "liczba" (number of) and "poziom" (level of) are in the genitive, as in "liczba wyzwań areny". */
export const generalErrors: typeof english.generalErrors = {
  ...requirementErrors(
    {
      ARENA_TIMES: 'wyzwań areny',
      ARENA_WIN_TIMES: 'zwycięstw na arenie',
      BOUNTY_CLAIMED: 'zleceń',
      BUY_GOLD_TIMES: 'zakupów złota',
      CAMPAIGN_LEVEL: 'ukończonych etapów kampanii',
      COST_DIAMOND: 'wydanych diamentów',
      DAILY_QUEST: 'codziennych zadań',
      DAWN_BOX_RECORD: 'zapisów Skrzyni Świtu',
      DIAMOND: 'diamentów',
      EXPEDITION_STAGE: 'ukończonych etapów wyprawy',
      EXPEDITION_TIMES: 'wyzwań wyprawy',
      FAST_LOOT: 'szybkich nagród',
      GEAR_FORGE: 'wykuć wyposażenia',
      GEAR_IDENTIFIED: 'identyfikacji wyposażenia',
      GEAR_TOTAL: 'sztuk wyposażenia',
      GUILD_BOSS_TIMES: 'wyzwań bossa gildii',
      GUILD_DONATE: 'darowizn dla gildii',
      HERO_ASCEND: 'awansów bohaterów',
      HERO_DISASSEMBLE: 'rozłożonych bohaterów',
      HERO_FUSE: 'fuzji bohaterów',
      HERO_SUMMON: 'przyzwań bohaterów',
      HERO_TOTAL: 'wszystkich bohaterów',
      INTERACT: 'celów interakcji',
      ITEM: 'przedmiotów',
      JOINED_DAYS: 'dni od rejestracji',
      KILL_NPC: 'pokonanych celów',
      LOOT_TIMES: 'nagród offline z kampanii',
      PAID_ID: 'kupionych pakietów',
      SERVER_DAYS: 'dni działania serwera',
      SEVEN_DAY_QUEST: 'ukończonych zadań siedmiodniowych',
      SHOP_BUY: 'zakupów w sklepie',
      TEAM_ARENA_TIMES: 'wyzwań areny drużynowej',
      TREASURE_BOSS: 'lordów skarbów',
      TRIAL_TIMES: 'prób',
      WHEEL_HERO: 'bohaterów z koła fortuny',
      WHEEL_TIMES: 'obrotów koła fortuny',
    },
    {
      above: 'zbyt wysoka liczba {}',
      below: 'zbyt niska liczba {}',
      mismatch: 'nie spełniono wymaganej liczby {}',
    },
  ),
  ...requirementErrors(
    {
      GUILD_BUFF: 'umiejętności gildii',
      HERO_GEM: 'klejnotu bohatera',
      HERO_LEVEL: 'bohatera',
      LEVEL: 'gracza',
      VIP_LEVEL: 'VIP',
    },
    {
      above: 'zbyt wysoki poziom {}',
      below: 'zbyt niski poziom {}',
      mismatch: 'nie spełniono wymaganego poziomu {}',
    },
  ),
  ...requirementErrors(
    {
      GOLD: 'ilość złota gracza',
      SOLITARY_STAGE: 'liczba pięter Samotnego lochu',
      TOWER_LEVEL: 'liczba pięter Zapomnianej Wieży',
    },
    { above: 'zbyt wysoka {}', below: 'zbyt niska {}', mismatch: 'wymagana {} nie została osiągnięta' },
  ),
  ...requirementErrors(
    { PLAY_TIME: 'czas gry' },
    { above: 'zbyt długi {}', below: 'zbyt krótki {}', mismatch: 'wymagany {} nie został osiągnięty' },
  ),
  ...requirementErrors(
    { VIP_EXP: 'EXP VIP' },
    { above: 'zbyt dużo {}', below: 'zbyt mało {}', mismatch: 'nie osiągnięto wymaganego {}' },
  ),
  ...requirementErrors(
    { COMBAT_POWER: 'siła bojowa' },
    { above: '{} zbyt wysoka', below: '{} zbyt niska', mismatch: 'nie osiągnięto wymaganej siły bojowej' },
  ),
  ...requirementErrors(
    { ARENA_SCORE: 'wynik areny' },
    { above: '{} zbyt wysoki', below: '{} zbyt niski', mismatch: 'nie osiągnięto wymaganego wyniku areny' },
  ),
  ...requirementErrors(
    { FRIENDSHIP_SENT: 'podarunków: [item:10017]' },
    { above: 'zbyt wiele {}', below: 'zbyt mało {}', mismatch: 'za mało {}' },
  ),
  ...missingConfigurationErrors('Coś poszło nie tak. Spróbuj ponownie.'),
};
