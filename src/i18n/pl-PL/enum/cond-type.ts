/*
 * Turns conditions and goals into Polish sentences, one template per CondType member, which
 * enumTemplates ties to the enum. A template mixes named arguments such as {target} with bracketed
 * references to other texts, and a reference may itself contain an argument, as in [npc:{cfgId}],
 * so the argument decides which text is fetched. Many templates put the referenced name before a
 * colon, where it can stay in its basic form; inside the sentence Polish would have to inflect it.
 * Where the counted thing is such a name, the number comes last, as in "[item:{cfgId}]: zbierz
 * {target}", which avoids choosing a plural form.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Polish needs four plural branches: arenaScore gives "1 punkt", "3 punkty", "5 punktów" and, for
 * fractions, other with "punktu". The last digits decide, so 22 takes few but 12 takes many. For
 * "bohater" few and many are both "bohaterów", because the noun is personal and in the accusative.
 * A star of -1 means no star is shown; with star 5 and target 2, heroFuse reads "Połącz 2
 * bohaterów 5★", and star 0 would print "0★". quality and difficulty use null for the same
 * purpose. In time, timeType 2 shows a play duration and other values give a general phrase.
 */
export const condType = enumTemplates(CondType, {
  not: 'Nie',
  and: 'Oraz',
  or: 'Lub',
  never: 'Nigdy',
  always: 'Zawsze',
  arenaScore:
    '[feat:arena]: zdobądź {target} {target, plural, one {punkt} few {punkty} many {punktów} other {punktu}}',
  arenaTimes:
    '[feat:arena]: stocz {target} {target, plural, one {walkę} few {walki} many {walk} other {walki}}',
  arenaWinTimes:
    '[feat:arena]: wygraj {target} {target, plural, one {walkę} few {walki} many {walk} other {walki}}',
  authed: 'Zalogowano',
  bountyClaimed:
    '[feat:bounty]{quality, select, null {} other { ([enum:quality.{quality}])}}: ukończ {target}',
  campaignLevel: '[feat:campaign]: ukończ etap {target}',
  gold: 'Zdobądź {target} Złota',
  combatPower: 'Osiągnij {target} Siły Bojowej',
  costDiamond:
    'Wydaj {target} {target, plural, one {diament} few {diamenty} many {diamentów} other {diamentu}}',
  dailyQuest:
    'Ukończ {target} {target, plural, one {codzienne zadanie} few {codzienne zadania} many {codziennych zadań} other {codziennego zadania}}',
  diamond:
    'Zdobądź {target} {target, plural, one {diament} few {diamenty} many {diamentów} other {diamentu}}',
  gearForge: 'Wykuj wyposażenie {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  gearTotal: 'Zdobądź wyposażenie{quality, select, null {} other { ([enum:quality.{quality}])}}: {target}',
  expeditionStage:
    '[feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}: ukończ etap {target}',
  expeditionTimes:
    '[feat:expedition]: stocz {target} {target, plural, one {walkę} few {walki} many {walk} other {walki}}',
  fastLoot: 'Odbierz szybką nagrodę {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  friendshipSent:
    'Wyślij [item:10017] {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  guildBuff: 'Podnieś umiejętność „[cfg:guildBuff.{cfgId}]” do poz. {target}',
  guildDonate:
    '[feat:guild]: przekaż {target} {target, plural, one {darowiznę} few {darowizny} many {darowizn} other {darowizny}}',
  hasAuthority: 'Ma wymagane uprawnienie',
  hasGuild: '[feat:guild]: dołącz do dowolnej',
  hasRole: 'Ma wymaganą rolę',
  heroFuse:
    'Połącz {target} {target, plural, one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}{star, plural, =-1 {} other { {star}★}}',
  heroAscend:
    'Awansuj {target} {target, plural, one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}{star, plural, =-1 {} other { {star}★}}',
  heroDisassemble:
    'Rozłóż {target} {target, plural, one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}',
  heroGem: 'Klejnoty bohaterów o jakości „[enum:quality.{quality}]”: {target}',
  heroLevel: 'Bohaterowie, którzy osiągnęli [tpl:level:{level}]: {target}',
  heroSummon:
    '[enum:cmdSource.{source}]: zdobądź {target} {target, plural, one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}',
  heroTotal:
    'Zdobądź {target} {target, plural, one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}{star, plural, =-1 {} other { {star}★}}',
  item: '[item:{cfgId}]: zbierz {target}',
  level: 'Osiągnij poziom {target}',
  lootTimes:
    '[feat:campaign]: odbierz nagrody offline {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  vipExp: 'Zdobądź {target} EXP VIP',
  paidId:
    'Kup „[cfg:payment.{cfgId}.name]” {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  playTime: 'Czas online: {target}',
  shopBuy:
    '[enum:shopType.{shopType}]: zrób {target} {target, plural, one {zakup} few {zakupy} many {zakupów} other {zakupu}}',
  time: '{timeType, select, 2 {Graj przez [readable:{target}]} other {W określonym czasie}}',
  timeRange: 'Zakres czasu',
  towerLevel: '[feat:tower]: osiągnij piętro {target}',
  treasureBoss:
    '[feat:treasure]: zapoluj {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  trialTimes: 'Ukończ {target} {target, plural, one {próbę} few {próby} many {prób} other {próby}}',
  vipLevel: 'Osiągnij VIP {target}',
  wheelHero:
    '[feat:wheel]: zdobądź {target} {target, plural, one {bohatera} few {bohaterów} many {bohaterów} other {bohatera}}{star, plural, =-1 {} other { {star}★}}',
  wheelTimes: '[feat:wheel]: zakręć {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  solitaryStage: '[feat:solitary]: osiągnij piętro {target}{daily, select, true { (codziennie)} other {}}',
  guildBossTimes:
    'Wyzwij bossa gildii {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  dawnBoxRecord:
    'Zapisz {target} {target, plural, one {miejsce} few {miejsca} many {miejsc} other {miejsca}} w Skrzyni Świtu',
  gearIdentified: 'Zdobądź zidentyfikowane wyposażenie: {target}',
  goal: '',
  interact:
    '[npc:{cfgId}]: porozmawiaj {target} {target, plural, one {raz} few {razy} many {razy} other {raza}}',
  killNpc: '[npc:{cfgId}]: pokonaj {target}',
  killedAt: '[npc:{cfgId}] w czasie odnowienia',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: 'Jeszcze nieodblokowane: [cfg:map.{cfgId}.name]',
  teamArenaTimes:
    '[feat:teamArena]: stocz {target} {target, plural, one {walkę} few {walki} many {walk} other {walki}}',
});
