/*
 * Names hero attributes, the sources they come from, classes, factions, qualities and line-ups in
 * Polish. Attributes and factions carry a name and an explanation, the rest a single label. Other
 * texts fetch these labels by enum reference and insert them unchanged, so a label has to read
 * well inside a foreign sentence too.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The templates in utils.delta read the name part, so attack with value 5 becomes "Atak +5".
 * Explanations refer to other attributes by name, for instance strength lists Atak, Obrona,
 * Redukcja obrażeń and Przebicie obrony in inflected form; renaming an attribute means checking
 * those as well.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Atak', 'Zwiększa zadawane obrażenia'],
  defense: ['Obrona', 'Zwiększa Obronę i zmniejsza bezpośrednie obrażenia'],
  health: ['Zdrowie', 'Zwiększa maks. HP'],
  speed: ['Szybkość', 'Wpływa na kolejność tur w bitwie'],
  expertise: ['Precyzja', 'Przebija blok celu'],
  block: ['Blok', 'Szansa na zablokowanie bezpośrednich obrażeń i zmniejszenie otrzymywanych obrażeń'],
  ctrl: ['Szansa na kontrolę', 'Zwiększa szansę trafienia umiejętności kontroli'],
  ctrlImmunity: ['Odporność na kontrolę', 'Zmniejsza szansę trafienia umiejętnościami kontroli'],
  crit: ['KRYT', 'Zwiększa szansę na KRYT'],
  critResist: ['Odporność na KRYT', 'Zmniejsza szansę na trafienie krytyczne'],
  damage: ['Obrażenia', 'Zwiększa zadawane obrażenia'],
  dmgRed: ['Redukcja obrażeń', 'Zmniejsza otrzymywane obrażenia'],
  dmgCrit: ['Obrażenia krytyczne', 'Zwiększa mnożnik obrażeń przy KRYT'],
  defBreak: ['Przebicie obrony', 'Zmniejsza redukcję obrażeń z Obrony celu'],
  heal: ['Leczenie', 'Zwiększa otrzymywane leczenie'],
  dmgAssassin: ['Obrażenia przeciwko zabójcom', 'Zwiększa obrażenia zadawane bohaterom klasy Zabójca'],
  dmgMage: ['Obrażenia przeciwko magom', 'Zwiększa obrażenia zadawane bohaterom klasy Mag'],
  dmgPriest: ['Obrażenia przeciwko kapłanom', 'Zwiększa obrażenia zadawane bohaterom klasy Kapłan'],
  dmgRanger: ['Obrażenia przeciwko łowcom', 'Zwiększa obrażenia zadawane bohaterom klasy Łowca'],
  dmgWarrior: ['Obrażenia przeciwko wojownikom', 'Zwiększa obrażenia zadawane bohaterom klasy Wojownik'],
  initEnergy: ['Energia początkowa', 'Energia na początku bitwy'],
  moveSpeed: ['Szybkość ruchu', 'Prędkość ruchu na mapach przygody'],
  strength: ['Siła', 'Każdy punkt zwiększa Atak, Obronę, Redukcję obrażeń i Przebicie obrony'],
  agility: ['Zwinność', 'Każdy punkt zwiększa HP, Szybkość, KRYT i Precyzję'],
  intellect: [
    'Inteligencja',
    'Każdy punkt zwiększa Atak, Leczenie, Obrażenia krytyczne i Obrażenia umiejętności',
  ],
  stamina: ['Wytrzymałość', 'Każdy punkt zwiększa HP, Obronę, redukcję obrażeń i Blok'],
});

/**
 * The ten gear sources use the same words as gearType in items.ts and should change together with
 * it.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Atrybuty podstawowe',
  level: 'Poziom bohatera',
  star: 'Gwiazdki bohatera',
  gem: 'Klejnoty bohatera',
  gearSet: 'Zestaw',
  gearArmor: 'Zbroja',
  gearBelt: 'Pas',
  gearBoots: 'Buty',
  gearCloak: 'Płaszcz',
  gearBracers: 'Karwasze',
  gearGloves: 'Rękawice',
  gearHelmet: 'Hełm',
  gearRing: 'Pierścień',
  gearShield: 'Tarcza',
  gearWeapon: 'Broń',
  gemRefine: 'Rafinacja klejnotów',
  guild: 'Premia gildii',
  skill: 'Umiejętności',
  trinket: 'Bibelot',
  artifact: 'Artefakt',
  mob: 'Potwór',
  mount: 'Wierzchowiec',
});

/**
 * utils.effect.toClassType puts these after "wobec jednostek", and the attribute explanations
 * repeat them after "klasy", both times in the nominative.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Wojownik',
  mage: 'Mag',
  priest: 'Kapłan',
  assassin: 'Zabójca',
  ranger: 'Łowca',
});

/**
 * The last four entries are groups, not single factions: basic covers undead, arcane, demon and
 * nature, premium covers shadow and light, and mixed spans both groups.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Nieumarli', 'Niespokojne dusze poległych'],
  arcane: ['Arkana', 'Mistrzowie tajemnej magii'],
  demon: ['Otchłań', 'Demony ze szczeliny'],
  nature: ['Natura', 'Strażnicy dziczy'],
  shadow: ['Cień', 'Agenci ciemności'],
  light: ['Światło', 'Święci wojownicy Światła'],
  all: ['Wszystkie', 'Wszystkie frakcje'],
  mixed: ['Mieszane', 'Zawiera frakcje podstawowe i premium'],
  basic: ['Podstawowe', 'Zawiera nieumarłych, arkanę, otchłań i naturę'],
  premium: ['Zaawansowane', 'Zawiera cień i światło'],
});

/**
 * Most qualities are named by colour instead of rank, so a gearTotal condition for epic with
 * target 3 reads "Zdobądź wyposażenie (Fioletowy): 3".
 */
export const quality = enumTexts(Quality, {
  common: 'Biały',
  uncommon: 'Zielony',
  rare: 'Niebieski',
  epic: 'Fioletowy',
  legendary: 'Pomarańczowy',
  artifact: 'Mityczny',
});

/**
 * The arena label is for the defending line-up; attack has its own entry.
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'Skład ofensywny',
  arenaDefense: 'Skład obronny na arenie',
  expedition: 'Skład wyprawy',
});
