/*
 * Holds the Polish text for heroes: the codex, fusing, converting, disassembling, reverting, gems,
 * skills, stars and rarity. Operations that consume or change a hero carry a desc or confirm text
 * that states which star levels qualify, so these strings have to agree with the actual rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * hero.generic names an unspecified hero, with -1 and 100 meaning no star level and no faction.
 * Thus 5 and 100 give "Bohater 5★", while -1 and 3 give "Bohater ([enum:factionType.3.name])"; the
 * space before the bracket belongs to the faction branch, so none is left over without a faction.
 * rarity has two sets under the same numbers: 8000 is "Legendarny", but txt_8000 is "Ekstremalnie
 * rzadki".
 */
export const hero: typeof english.hero = {
  capacitySubject: 'pojemność plecaka bohaterów',
  codex: {
    empty: 'Nie znaleziono pasujących bohaterów',
    label: 'Kodeks',
  },
  convert: {
    desc: 'Przemień bohatera od 6★ wzwyż w wybranego bohatera.',
    label: 'Przemień',
  },
  disassemble: {
    confirm: 'Potwierdź rozłożenie bohaterów od 4★ wzwyż',
    label: 'Rozłóż',
  },
  faction: {
    counter: 'Przewaga frakcji',
  },
  fuse: {
    desc: 'Połącz bohaterów 4★ w 5★, a 5★ w 6★.',
    label: 'Połącz',
    refundLabel: 'Zwracane zasoby',
  },
  gem: {
    convert: 'Przemień',
    convertTips:
      'Losuje rodzaje atrybutów. Obecny atrybut zostanie zastąpiony dopiero po potwierdzeniu. Anulowanie nie zwraca materiałów.',
    lock: 'Zachowaj atrybut',
    refine: 'Rafinuj',
    refineLimit: 'Osiągnięto limit rafinacji',
    refineTips: 'Wzmacnia atrybuty klejnotu. Nie zmienia rodzaju atrybutu.',
    replace: 'Zastąp',
    upgradeLimit: 'Osiągnięto limit ulepszeń',
    upgradeTips: 'Wzmacnia atrybuty klejnotu. Zaznacz „Zachowaj atrybut”, aby nie zmieniać jego rodzaju.',
  },
  hero: {
    empty: 'Brak bohaterów',
    generic: createTemplate(
      '{1, plural, =-1 {Bohater} other {Bohater {1}★}}{2, plural, =100 {} other { ([enum:factionType.{2}.name])}}',
    ),
    label: 'Bohater',
  },
  level: {
    upgrade: createTemplate('Poz. +{1}'),
    upTitle: 'Podnieś poziom',
  },
  material: {
    factions: 'Odpowiednie frakcje',
  },
  materialTips: [
    'Rozłożeni bohaterowie zwracają założone wyposażenie oraz materiały zużyte na poziomy, awans, wzmacnianie i rafinację klejnotów.',
  ],
  next: 'Następny bohater',
  previous: 'Poprzedni bohater',
  rarity: {
    2000: 'Zwykły',
    4000: 'Rzadki',
    6000: 'Epicki',
    8000: 'Legendarny',
    10000: 'Mityczny',
    12000: 'Wieczny',
    label: 'Rzadkość',
    tip: 'Im wyższa rzadkość, tym więcej Reliktów proroka kosztuje wymiana na bohatera w Sklepie przyzwań',
    txt_2000: 'Zwykły',
    txt_4000: 'Rzadki',
    txt_6000: 'Super rzadki',
    txt_8000: 'Ekstremalnie rzadki',
    txt_10000: 'Ostatecznie rzadki',
    txt_12000: 'Wieczny',
  },
  replace: {
    desc: 'Wymienia bohaterów 4★ i 5★ na losowych.',
    empty: 'Brak bohaterów do wymiany',
    label: 'Wymień',
  },
  revert: {
    desc: 'Przywraca bohatera do stanu początkowego.',
    label: 'Cofnij',
  },
  select: {
    label: 'Wybierz',
    unlockTip: 'Odblokować bohatera?',
  },
  shard: 'Odłamki',
  skill: {
    label: 'Umiejętności',
    level: createTemplate('Odblokowuje się na poziomie {1}'),
    levels: 'Podgląd ulepszenia umiejętności',
  },
  star: {
    label: 'Gwiazdki',
    level: createTemplate('{1}-gwiazdkowy'),
    preview: 'Podgląd awansu',
  },
  tier: {
    ascend: 'Awans',
  },
};
