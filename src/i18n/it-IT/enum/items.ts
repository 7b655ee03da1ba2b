/*
 * Gives Italian wording to what a player owns, buys or summons: assets, gear slots, item actions,
 * shops, summon kinds and payment results. Assets and summons may carry a description beside the
 * name and so go through enumNames; the others are bare labels passed to enumTexts. Several terms
 * recur in the condition and hero texts, so wording should stay the same across them.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Descriptions say what the asset is for or how it is earned. The expedition and solitary items
 * differ in reach: the expedition ones speak of "un eroe", a hero of choice, while the solitary
 * ones act on "eroe attuale", the current one.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Punti obiettivo', 'Ottenuti completando gli obiettivi'],
  bountyPoint: ['Punti taglia', 'Usati per accettare missioni taglia con ricompense sostanziose'],
  gold: ['Oro', 'Valuta base di gioco'],
  diamond: ['Diamante', 'Valuta premium di gioco'],
  gear: ['Equipaggiamento', 'Equipaggiamento e armamenti'],
  exp: ['Esperienza', 'Aumenta il livello del giocatore e sblocca nuovi contenuti'],
  expeditionEnergy: ['Sangue del Demone', "Ripristina completamente l'energia di un eroe"],
  expeditionHeal: ['Pane Magico', 'Ripristina completamente i PV di un eroe'],
  expeditionRevive: ['Pietra della resurrezione', 'Rianima un eroe caduto'],
  guildExp: ['EXP gilda', 'Riflette il livello di progressione della gilda'],
  hero: ['Eroe', 'Personaggi giocabili'],
  heroExp: ['EXP eroe', 'Usata per aumentare il livello degli eroi'],
  item: ['Oggetti', 'Consumabili e materiali'],
  summonShard: [
    'Frammenti Evocazione',
    "Ottenuti dalle evocazioni di eroi per l'evocazione tramite frammenti",
  ],
  trinket: ['Accessori', 'Accessori e amuleti'],
  vipExp: ['EXP VIP', 'Aumenta il livello VIP per vantaggi esclusivi'],
  solitaryCoin: [
    'Moneta Solitaria',
    'Aumenta il limite di acquisto di un oggetto casuale nel Negozio Solitario',
  ],
  solitaryEnergy: ['Energia solitaria', "Ripristina completamente l'energia dell'eroe attuale"],
  solitaryHeal: ['Cura Solitaria', "Ripristina completamente i PV dell'eroe attuale"],
  solitaryPoison: ['Veleno Solitario', 'Avvelena il boss attuale.'],
  identifiedGear: ['Equipaggiamento Identificato', 'Equipaggiamento già identificato'],
  mount: ['Cavalcatura', 'Aumenta la velocità di spostamento'],
  crystal: ['Cristallo', 'Valuta rara di gioco'],
});

/**
 * Same words as the gear entries of attrSource, where they name the slot a bonus comes from.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Arma',
  ring: 'Anello',
  helmet: 'Elmo',
  armor: 'Armatura',
  belt: 'Cintura',
  boots: 'Stivali',
  cloak: 'Mantello',
  bracers: 'Bracciali',
  gloves: 'Guanti',
  shield: 'Scudo',
});

/**
 * The verb for assemble, "Fondi", is the one the hero fusion goal uses too.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Usa',
  assemble: 'Fondi',
  summon: 'Evoca',
});

/**
 * Labels begin with "Negozio" because the purchase goal places them straight after "nel", giving
 * for example "nel Negozio gilda". The expedition and summon shops are abbreviated, so the
 * shortened form appears in that sentence as well.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Negozio oro',
  general: 'Negozio generale',
  daily: 'Negozio giorno',
  arena: 'Negozio Arena',
  expedition: 'Negozio spediz.',
  guild: 'Negozio gilda',
  hero: 'Negozio eroi',
  wheel: 'Negozio ruota',
  summon: 'Negozio evoc.',
  battlePass: 'Negozio Pass',
});

/**
 * Members ending in 10 repeat the name of their single counterpart and have no description, so the
 * name alone does not tell one summon from ten. The star ranges and the guaranteed hero are plain
 * text: if the summon rules change, nothing here follows until it is edited.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Base', 'Evoca eroi da 1 a 5 stelle'],
  basic10: ['Base'],
  premium: ['Premium', "Evoca eroi da 3 a 5 stelle. Un'evocazione ×10 garantisce un eroe a 5 stelle."],
  premium10: ['Premium'],
  point: ['Frammento', 'Eroe a 5 stelle garantito'],
  seerUndead: ['Non morto'],
  seerUndead10: ['Non morto'],
  seerArcane: ['Arcano'],
  seerArcane10: ['Arcano'],
  seerDemon: ['Abisso'],
  seerDemon10: ['Abisso'],
  seerNature: ['Natura'],
  seerNature10: ['Natura'],
  seerLightAndShadow: ['Luce/Ombra'],
  seerLightAndShadow10: ['Luce/Ombra'],
});

/**
 * Approved still reads as processing, "in elaborazione"; success is announced at completed alone.
 * Declined and error stay apart, a refused payment against a failure.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Pagamento in elaborazione',
  completed: 'Pagamento riuscito',
  declined: 'Pagamento fallito',
  error: 'Errore di pagamento',
});
