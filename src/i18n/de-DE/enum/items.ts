/*
 * Names the things a player owns, wears, buys, summons or pays for in German. Assets and summons
 * go through enumNames because some of their entries carry an explanation as well as a name, while
 * gear slots, item actions, shops and payment states need one string each. Currency and faction
 * words are repeated here and in other enum and interface texts, so a change of term has to be
 * made in each place.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * The expedition and solitary items do similar work but differ in whom they affect: expedition
 * texts say "eines Helden", solitary ones "des aktuellen Helden". Keep that difference when
 * rewording, as it tells the player whether a hero can be chosen.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Erfolgspunkte', 'Erhalten durch Abschluss von Erfolgen'],
  bountyPoint: ['Kopfgeldpunkte', 'Zum Annehmen von Kopfgeld-Quests mit großzügigen Belohnungen'],
  gold: ['Gold', 'Basis-Ingame-Währung'],
  diamond: ['Diamant', 'Premium-Ingame-Währung'],
  gear: ['Ausrüstung', 'Ausrüstung und Bewaffnung'],
  exp: ['Erfahrung', 'Erhöht die Spielerstufe und schaltet neue Inhalte frei'],
  expeditionEnergy: ['Dämonenblut', 'Stellt die Energie eines Helden vollständig wieder her'],
  expeditionHeal: ['Magisches Brot', 'Stellt die LP eines Helden vollständig wieder her'],
  expeditionRevive: ['Seelenstein', 'Belebt einen gefallenen Helden wieder'],
  guildExp: ['Gilden-EP', 'Spiegelt den Gildenfortschritt wider'],
  hero: ['Held', 'Spielbare Charaktere'],
  heroExp: ['Helden-EP', 'Erhöht die Stufe von Helden'],
  item: ['Gegenstände', 'Verbrauchsmaterialien und Materialien'],
  summonShard: ['Beschwörungssplitter', 'Aus Heldenbeschwörungen für Splitter-Beschwörungen'],
  trinket: ['Schmuckstücke', 'Accessoires und Talismane'],
  vipExp: ['VIP-EP', 'Erhöht die VIP-Stufe für exklusive Vorteile'],
  solitaryCoin: [
    'Einsame-Verlies-Münze',
    'Erhöht das Kauflimit eines zufälligen Artikels im Einsames-Verlies-Shop',
  ],
  solitaryEnergy: [
    'Einsame-Verlies-Energie',
    'Stellt die Energie des aktuellen Helden vollständig wieder her',
  ],
  solitaryHeal: ['Einsame-Verlies-Heilung', 'Stellt die LP des aktuellen Helden vollständig wieder her'],
  solitaryPoison: ['Einsames-Verlies-Gift', 'Vergiftet den aktuellen Boss.'],
  identifiedGear: ['Identifizierte Ausrüstung', 'Bereits identifizierte Ausrüstung'],
  mount: ['Reittier', 'Erhöht die Reisegeschwindigkeit'],
  crystal: ['Kristall', 'Seltene Ingame-Währung'],
});

/**
 * Slot names are singular or plural as German usage demands: "Helm", but "Stiefel" and
 * "Handschuhe" for items worn in pairs.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Waffe',
  ring: 'Ring',
  helmet: 'Helm',
  armor: 'Rüstung',
  belt: 'Gürtel',
  boots: 'Stiefel',
  cloak: 'Umhang',
  bracers: 'Armschienen',
  gloves: 'Handschuhe',
  shield: 'Schild',
});

/**
 * An item with no use still has an entry, so the key exists even though there is no action to
 * label.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Benutzen',
  assemble: 'Fusionieren',
  summon: 'Beschwören',
});

/**
 * The gold shop is called "Münz-Shop" although the currency itself is "Gold" in assetType, so the
 * two can't be derived from each other.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Münz-Shop',
  general: 'Gemischtwaren-Shop',
  daily: 'Tages-Shop',
  arena: 'Arena-Shop',
  expedition: 'Expeditions-Shop',
  guild: 'Gilden-Shop',
  hero: 'Helden-Shop',
  wheel: 'Glücksrad-Shop',
  summon: 'Beschwörungs-Shop',
  battlePass: 'Battle-Pass-Shop',
});

/**
 * A key ending in 10 repeats the name of its single counterpart without a second text, so the
 * label alone does not tell a tenfold summon from a single one. The guarantee of a five-star hero
 * in ten summons is explained under premium, not premium10. The point summon has no tenfold entry.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Basis', 'Beschwört 1–5-Sterne-Helden'],
  basic10: ['Basis'],
  premium: ['Premium', 'Beschwört 3–5-Sterne-Helden. Eine 10×-Beschwörung garantiert einen 5-Sterne-Helden.'],
  premium10: ['Premium'],
  point: ['Splitter', 'Garantiert einen 5-Sterne-Helden'],
  seerUndead: ['Untote'],
  seerUndead10: ['Untote'],
  seerArcane: ['Arkan'],
  seerArcane10: ['Arkan'],
  seerDemon: ['Abgrund'],
  seerDemon10: ['Abgrund'],
  seerNature: ['Natur'],
  seerNature10: ['Natur'],
  seerLightAndShadow: ['Licht/Schatten'],
  seerLightAndShadow10: ['Licht/Schatten'],
});

/**
 * An approved payment still reads as being processed; success is reported at completed. A declined
 * payment and a technical error have separate wordings.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Zahlung wird verarbeitet',
  completed: 'Zahlung erfolgreich',
  declined: 'Zahlung fehlgeschlagen',
  error: 'Zahlungsfehler',
});
