/*
 * Defines Filipino wording for currencies and other assets, gear slots, item actions, shops,
 * summon kinds and payment states. Assets and summons use enumNames because they can carry a
 * description after the name, while the others need one label each and use enumTexts.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * The name comes first and the explanation second. The expedition assets have invented item names,
 * such as "Soul Stone" for the revive item, so the second text is what tells the player their
 * effect. For hero and item the explanation simply repeats the name.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: [
    'Achievement Point',
    'Mga puntos na nakuha pagkatapos makumpleto ang mga achievement task',
  ],
  bountyPoint: [
    'Bounty Point',
    'Ginagamit para sa pagtanggap ng mga bounty quest, maaari kang makakuha ng maraming reward',
  ],
  gold: ['Ginto', 'Pangunahing pera sa laro'],
  diamond: ['Diamante', 'Premium na pera sa laro'],
  gear: ['Gear', 'Mga kagamitan at armas'],
  exp: ['EXP', 'Itaas ang antas ng manlalaro para mag-unlock ng mas maraming gameplay'],
  expeditionEnergy: ['Dugo ng Demonyo', 'Ibalik ang 100% energy ng tinukoy na bayani'],
  expeditionHeal: ['Mahikang Tinapay', 'Ibalik ang 100% HP ng tinukoy na bayani'],
  expeditionRevive: ['Soul Stone', 'Buhayin ang tinukoy na bayani'],
  guildExp: ['EXP ng Guild', 'Ang Guild EXP ay isang katangiang nagpapakita ng paglago ng guild'],
  hero: ['Bayani', 'Bayani'],
  heroExp: ['EXP ng Bayani', 'Ginagamit para itaas ang antas ng bayani sa interface ng bayani'],
  item: ['Gamit', 'Gamit'],
  summonShard: ['Summon Shard', 'Mga shard na nakukuha sa pag-summon ng bayani, magagamit sa shard summon'],
  trinket: ['Alahas', 'Mga alahas at anting-anting'],
  vipExp: ['EXP ng VIP', 'EXP para itaas ang antas ng VIP at mag-unlock ng mas maraming benepisyo ng VIP'],
  solitaryCoin: ['Coin ng Solitary', 'Nagpapataas ng purchase limit ng random na item sa Solitary Shop'],
  solitaryEnergy: ['Energy ng Solitary', 'Ganap na nire-restore ang Energy ng kasalukuyang bayani'],
  solitaryHeal: ['Heal ng Solitary', 'Ganap na nire-restore ang HP ng kasalukuyang bayani'],
  solitaryPoison: ['Lason', 'Lasonin ang kasalukuyang boss ng stage.'],
  identifiedGear: ['Nakilalang Gear', 'Gear na nakilala na'],
  mount: ['Tunggangan', 'Nagpapataas ng bilis ng paglalakbay'],
  crystal: ['Kristal', 'Bihirang currency sa laro'],
});

/**
 * These slot words also appear in attrSource in heroes.ts under keys such as gearRing, so change
 * both tables together.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Sandata',
  ring: 'Singsing',
  helmet: 'Helmete',
  armor: 'Baluti',
  belt: 'Sinturon',
  boots: 'Bota',
  cloak: 'Kapa',
  bracers: 'Braseras',
  gloves: 'Guwantes',
  shield: 'Pananggalang',
});

/**
 * The actions are worded as commands fit for a button, with assemble shown as "I-fuse".
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Gamitin',
  assemble: 'I-fuse',
  summon: 'I-summon',
});

/**
 * The labels follow the pattern "Tindahan ng" plus the source, except general and daily, which
 * describe the shop itself.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Tindahan ng Ginto',
  general: 'Tindahang General',
  daily: 'Tindahang Daily',
  arena: 'Tindahan ng Arena',
  expedition: 'Tindahan ng Expedition',
  guild: 'Tindahan ng Guild',
  hero: 'Tindahan ng Bayani',
  wheel: 'Tindahan ng Wheel',
  summon: 'Tindahan ng Summon',
  battlePass: 'Tindahan ng Battle Pass',
});

/**
 * A key ending in 10 repeats the label of its single counterpart and has no description: basic and
 * basic10 both read "Basic". The label alone therefore cannot tell the two apart. The ten-pull
 * guarantee is explained under premium, not premium10. The seer entries use the faction labels, so
 * demon appears as "Abyss".
 */
export const summonType = enumNames(SummonType, {
  basic: ['Basic', 'Nagsa-summon ng 1-5 star na bayani'],
  basic10: ['Basic'],
  premium: ['Premium', 'Nagsa-summon ng 3-5 star na bayani. Garantisadong may 5-star sa ×10 na summon.'],
  premium10: ['Premium'],
  point: ['Shard', 'Garantisadong 5-star na bayani'],
  seerUndead: ['Undead'],
  seerUndead10: ['Undead'],
  seerArcane: ['Arcane'],
  seerArcane10: ['Arcane'],
  seerDemon: ['Abyss'],
  seerDemon10: ['Abyss'],
  seerNature: ['Nature'],
  seerNature10: ['Nature'],
  seerLightAndShadow: ['Liwanag/Shadow'],
  seerLightAndShadow10: ['Liwanag/Shadow'],
});

/**
 * approved means the payment is still being processed; the success message belongs to completed.
 * Swapping them would announce success too early.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Pinoproseso ang bayad',
  completed: 'Matagumpay ang bayad',
  declined: 'Nabigo ang bayad',
  error: 'May error sa bayad',
});
