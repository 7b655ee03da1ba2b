/*
 * Builds the Turkish labels for what players own, wear, buy and summon, along with payment
 * results. Assets and summons use enumNames, since they can carry an explanation after the name;
 * the remaining tables use enumTexts with one label per member. The enum given as first argument
 * decides which keys are meant, so the same key can have different words in two tables.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Each asset has a name and a sentence on how it is earned or used. Those sentences state game
 * rules, for example that expeditionEnergy refills a hero's energy completely, so they need an
 * update when the rule changes. Strings with a Turkish suffix after an apostrophe are in double
 * quotes to avoid escaping.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Başarı', 'Başarımları tamamlayarak kazanılır'],
  bountyPoint: ['Ödül Puanı', 'Ödül görevlerini kabul etmek için kullanılır'],
  gold: ['Altın', 'Temel oyun içi para birimi'],
  diamond: ['Elmas', 'Premium oyun içi para birimi'],
  gear: ['Ekipman', 'Ekipman ve silahlar'],
  exp: ['Deneyim', 'Oyuncu seviyesini artırır ve yeni içeriklerin kilidini açar'],
  expeditionEnergy: ['Şeytan Kanı', 'Kahramanın enerjisini tamamen yeniler'],
  expeditionHeal: ['Sihirli Ekmek', 'Kahramanın canını tamamen yeniler'],
  expeditionRevive: ['Diriliş Taşı', 'Düşmüş bir kahramanı diriltir'],
  guildExp: ['Lonca EXP', 'Lonca ilerleme seviyesini yansıtır'],
  hero: ['Kahraman', 'Oynanabilir karakterler'],
  heroExp: ['Kahraman EXP', 'Kahramanları seviye atlatmak için kullanılır'],
  item: ['Eşyalar', 'Sarf malzemeleri ve materyaller'],
  summonShard: ['Çağırma Parçaları', 'Kahraman çağırmasından elde edilir, parça çağırması için kullanılır'],
  trinket: ['Tılsımlar', 'Aksesuarlar ve tılsımlar'],
  vipExp: ['VIP EXP', 'VIP seviyesini yükselterek özel ayrıcalıklar sağlar'],
  solitaryCoin: [
    'Yalnızlık Parası',
    "Yalnızlık Mağazası'nda rastgele bir eşyanın satın alma limitini artırır",
  ],
  solitaryEnergy: ['Yalnızlık Enerjisi', 'Mevcut kahramanın enerjisini tamamen yeniler'],
  solitaryHeal: ['Yalnızlık İyileştirmesi', 'Mevcut kahramanın canını tamamen yeniler'],
  solitaryPoison: ['Yalnızlık Zehri', 'Mevcut patronu zehirler.'],
  identifiedGear: ['Tanımlı Ekipman', 'Tanımlanmış ekipman'],
  mount: ['Binek', 'Seyahat hızını artırır'],
  crystal: ['Kristal', 'Nadir oyun içi para birimi'],
});

/**
 * attrSource repeats these ten words under its gear keys.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Silah',
  ring: 'Yüzük',
  helmet: 'Miğfer',
  armor: 'Zırh',
  belt: 'Kemer',
  boots: 'Bot',
  cloak: 'Pelerin',
  bracers: 'Kolluk',
  gloves: 'Eldiven',
  shield: 'Kalkan',
});

/**
 * The action labels are commands, so summon is "Çağır" here but "Çağırma" in the shop name below.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Kullan',
  assemble: 'Birleştir',
  summon: 'Çağır',
});

/**
 * A noun in front needs the possessive form "Mağazası", as in "Arena Mağazası", while the
 * adjectives of general and daily take plain "Mağaza". Keep this distinction when adding a shop.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Altın Mağazası',
  general: 'Genel Mağaza',
  daily: 'Günlük Mağaza',
  arena: 'Arena Mağazası',
  expedition: 'Keşif Mağazası',
  guild: 'Lonca Mağazası',
  hero: 'Kahraman Mağazası',
  wheel: 'Çark Mağazası',
  summon: 'Çağırma Mağazası',
  battlePass: 'Savaş Bileti Mağazası',
});

/**
 * Each key ending in 10 repeats the name of its single version and has no description, so the two
 * differ only in what is shown around them. The five-star guarantee of a tenfold premium summon is
 * therefore told in the text of premium. The seer names copy factionType, with light and shadow
 * joined into one entry.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Normal Çağrı', '1-5 Yıldızlı kahraman çağırır'],
  basic10: ['Normal Çağrı'],
  premium: ['Premium', '3-5 yıldızlı kahramanlar çağırır. 10× çağırma 5 yıldızlı kahraman garantiler.'],
  premium10: ['Premium'],
  point: ['Parça', 'Garantili 5 Yıldızlı kahraman'],
  seerUndead: ['Hortlak'],
  seerUndead10: ['Hortlak'],
  seerArcane: ['Gizem'],
  seerArcane10: ['Gizem'],
  seerDemon: ['Uçurum'],
  seerDemon10: ['Uçurum'],
  seerNature: ['Doğa'],
  seerNature10: ['Doğa'],
  seerLightAndShadow: ['Işık/Gölge'],
  seerLightAndShadow10: ['Işık/Gölge'],
});

/**
 * approved does not mean finished: its text says the payment is being processed, and only
 * completed reports success. Keep declined and error distinct as well, since one is a failed
 * payment and the other an error.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Ödeme İşleniyor',
  completed: 'Ödeme Başarılı',
  declined: 'Ödeme Başarısız',
  error: 'Ödeme Hatası',
});
