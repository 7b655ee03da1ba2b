/*
 * Names currencies, gear slots, item actions, shops, summons and payment states in Romanian.
 * Assets and summons use enumNames, where a second text may explain how something is obtained or
 * used; the other tables use enumTexts with one label per key. The tables do not refer to each
 * other, so shared words such as "Invocare" are separate strings.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * An explanation says what the asset does for its owner, so it has to follow the game rules:
 * expeditionHeal restores one hero's full health, while solitaryHeal acts on the current hero.
 * Where there is nothing to add, as for hero, item and trinket, the name is repeated so that both
 * elements are filled.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Puncte de realizare', 'Se obțin finalizând realizări'],
  bountyPoint: ['Puncte de recompensă', 'Folosite pentru a accepta misiuni cu recompense bogate'],
  gold: ['Monede', 'Moneda de bază a jocului'],
  diamond: ['Diamante', 'Moneda premium a jocului'],
  gear: ['Echipament', 'Echipament și armament'],
  exp: ['Experiență', 'Crește nivelul jucătorului și deblochează conținut nou'],
  expeditionEnergy: ['Sânge de demon', 'Reface complet energia unui erou'],
  expeditionHeal: ['Pâine magică', 'Reface complet PV unui erou'],
  expeditionRevive: ['Piatră sufletească', 'Reînvie un erou căzut'],
  guildExp: ['Experiență de breaslă', 'Arată cât a progresat breasla'],
  hero: ['Erou', 'Erou'],
  heroExp: ['Experiență erou', 'Crește nivelul eroilor'],
  item: ['Obiect', 'Obiect'],
  summonShard: ['Fragmente de invocare', 'Se obțin din invocări și servesc la invocarea cu fragmente'],
  trinket: ['Accesoriu', 'Accesoriu'],
  vipExp: ['Experiență VIP', 'Crește nivelul VIP pentru beneficii exclusive'],
  solitaryCoin: [
    'Monedă solitară',
    'Crește limita de cumpărare a unui obiect aleatoriu din Magazinul Singurătății',
  ],
  solitaryEnergy: ['Energie solitară', 'Reface complet energia eroului curent'],
  solitaryHeal: ['Vindecare solitară', 'Reface complet PV eroului curent'],
  solitaryPoison: ['Otravă', 'Otrăvește boss-ul curent.'],
  identifiedGear: ['Echipament identificat', 'Echipament care a fost identificat'],
  mount: ['Montură', 'Crește viteza de deplasare'],
  crystal: ['Cristal', 'Monedă rară a jocului'],
});

/**
 * One word per slot, without an article, matching the gear entries of attrSource.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Armă',
  ring: 'Inel',
  helmet: 'Cască',
  armor: 'Armură',
  belt: 'Curea',
  boots: 'Cizme',
  cloak: 'Mantie',
  bracers: 'Brățări',
  gloves: 'Mănuși',
  shield: 'Scut',
});

/**
 * The key assemble is worded "Fuzionează", the verb the heroFuse condition also uses, so players
 * meet one term for combining things.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Utilizare',
  assemble: 'Fuzionează',
  summon: 'Invocare',
});

/**
 * The shopBuy condition starts with this label and a colon: arena with a target of 3 reads
 * "Magazin Arenă: cumpără de 3 ori". Each label must therefore work as a heading of its own.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Magazin Monede',
  general: 'Magazin General',
  daily: 'Magazin Zilnic',
  arena: 'Magazin Arenă',
  expedition: 'Magazin Expediție',
  guild: 'Magazin Breaslă',
  hero: 'Magazin Eroi',
  wheel: 'Magazin Roată',
  summon: 'Magazin Invocare',
  battlePass: 'Magazin Permis',
});

/**
 * The keys ending in 10 carry a name only, so code reading the second element must cope with its
 * absence. Star ranges and guarantees, such as 1-5 stars for basic, are typed into the sentences
 * and do not follow the summon rules if those change.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Invocare obișnuită', 'Invocă eroi de 1-5 stele'],
  basic10: ['Invocare obișnuită'],
  premium: ['Premium', 'Invocă eroi de 3-5 stele. O invocare ×10 garantează un erou de 5 stele.'],
  premium10: ['Invocare avansată'],
  point: ['Invocare fragmente', 'Garantează un erou de 5 stele'],
  seerUndead: ['Strigoi'],
  seerUndead10: ['Strigoi'],
  seerArcane: ['Arcan'],
  seerArcane10: ['Arcan'],
  seerDemon: ['Abis'],
  seerDemon10: ['Abis'],
  seerNature: ['Natură'],
  seerNature10: ['Natură'],
  seerLightAndShadow: ['Lumină/Umbră'],
  seerLightAndShadow10: ['Lumină/Umbră'],
});

/**
 * The approved state is worded as still being processed, and only completed tells the player that
 * the payment succeeded. Swapping the two would announce success too early.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Se procesează plata',
  completed: 'Plată reușită',
  declined: 'Plată eșuată',
  error: 'Eroare de plată',
});
