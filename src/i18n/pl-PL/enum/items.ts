/*
 * Names assets, gear slots, item actions, shops, summons and payment states in Polish. Assets and
 * summons go through enumNames as arrays of a name and, where given, a description; the other
 * tables map each member to one string through enumTexts. Some labels are also inserted into
 * condition texts or repeat words from the hero tables, so wording is shared beyond these tables.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Each entry pairs a name with a description of what the asset does or how it is obtained. The two
 * expedition items that restore energy and health promise 100%, and the solitary ones a full
 * refill of the current hero, so these texts depend on the game rules staying that way.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Punkty osiągnięć', 'Punkty zdobywane po wykonaniu zadań osiągnięć'],
  bountyPoint: [
    'Punkty zleceń',
    'Służą do przyjmowania zadań zleceń, za które można otrzymać liczne nagrody',
  ],
  gold: ['Złote monety', 'Podstawowa waluta w grze'],
  diamond: ['Diamenty', 'Waluta premium w grze'],
  gear: ['Wyposażenie', 'Wyposażenie i uzbrojenie'],
  exp: ['EXP', 'Zwiększa poziom gracza i odblokowuje więcej trybów gry'],
  expeditionEnergy: ['Krew demona', 'Przywraca wybranemu bohaterowi 100% energii'],
  expeditionHeal: ['Magiczny chleb', 'Przywraca wybranemu bohaterowi 100% punktów życia'],
  expeditionRevive: ['Kamień duszy', 'Wskrzesza wybranego bohatera'],
  guildExp: ['EXP gildii', 'Doświadczenie gildii odzwierciedla poziom rozwoju gildii'],
  hero: ['Bohater', 'Bohater'],
  heroExp: ['EXP bohatera', 'Służy do zwiększania poziomu bohatera w interfejsie bohatera'],
  item: ['Przedmiot', 'Przedmiot'],
  summonShard: [
    'Odłamki przyzwania',
    'Odłamki zdobywane po przyzwaniu bohatera, mogą być użyte do przyzwania odłamków bohatera',
  ],
  trinket: ['Bibelot', 'Bibelot'],
  vipExp: ['EXP VIP', 'Doświadczenie zwiększające poziom VIP, odblokowuje więcej korzyści VIP'],
  solitaryCoin: [
    'Moneta Samotnego Lochu',
    'Zwiększa limit zakupu losowego przedmiotu w Sklepie Samotnego Lochu',
  ],
  solitaryEnergy: ['Energia Samotnego Lochu', 'W pełni przywraca energię bieżącego bohatera'],
  solitaryHeal: ['Leczenie Samotnego Lochu', 'W pełni przywraca HP bieżącego bohatera'],
  solitaryPoison: ['Trucizna', 'Zatruwa obecnego bossa strażnika.'],
  identifiedGear: ['Zidentyfikowane wyposażenie', 'Wyposażenie, które zostało już zidentyfikowane'],
  mount: ['Wierzchowiec', 'Zwiększa prędkość podróży'],
  crystal: ['Kryształ', 'Rzadka waluta w grze'],
});

/**
 * Matches the gear labels of attrSource in heroes.ts word for word, so a slot has the same name in
 * both places.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Broń',
  ring: 'Pierścień',
  helmet: 'Hełm',
  armor: 'Zbroja',
  belt: 'Pas',
  boots: 'Buty',
  cloak: 'Płaszcz',
  bracers: 'Karwasze',
  gloves: 'Rękawice',
  shield: 'Tarcza',
});

/**
 * Labels for the action on an item, mostly phrased as commands to the player.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Użyj',
  assemble: 'Fuzja',
  summon: 'Przyzwij',
});

/**
 * The shopBuy condition starts with one of these and a colon, so arena with target 3 reads "Sklep
 * areny: zrób 3 zakupy".
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Sklep za monety',
  general: 'Sklep ogólny',
  daily: 'Sklep codzienny',
  arena: 'Sklep areny',
  expedition: 'Sklep wyprawy',
  guild: 'Sklep gildii',
  hero: 'Sklep bohaterów',
  wheel: 'Sklep koła',
  summon: 'Sklep przyzwań',
  battlePass: 'Sklep karnetu',
});

/**
 * A member ending in 10 has its own entry even when it shares its name with the single summon, as
 * basic10 and the seer pairs do; premium and premium10 differ. The seer entries repeat faction
 * names from factionType, so demon is "Otchłań" here too.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Zwykłe przyzwanie', 'Przyzwij bohatera 1-5 gwiazdek'],
  basic10: ['Zwykłe przyzwanie'],
  premium: ['Premium', 'Przyzywa bohaterów 3–5★. Przyzwanie 10× gwarantuje bohatera 5★.'],
  premium10: ['Zaawansowane przyzwanie'],
  point: ['Przyzwanie z odłamków', 'Gwarantowany bohater 5 gwiazdek'],
  seerUndead: ['Nieumarli'],
  seerUndead10: ['Nieumarli'],
  seerArcane: ['Arkana'],
  seerArcane10: ['Arkana'],
  seerDemon: ['Otchłań'],
  seerDemon10: ['Otchłań'],
  seerNature: ['Natura'],
  seerNature10: ['Natura'],
  seerLightAndShadow: ['Światło/Cień'],
  seerLightAndShadow10: ['Światło/Cień'],
});

/**
 * approved still reads as payment in progress; success is announced at completed.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Przetwarzanie płatności',
  completed: 'Płatność zakończona sukcesem',
  declined: 'Płatność odrzucona',
  error: 'Błąd płatności',
});
