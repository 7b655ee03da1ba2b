/*
 * Supplies the Japanese texts for assets, gear, item actions, shops, summons and payment states.
 * Assets and summons can have a description beside the name, so they go through enumNames, while
 * the others need one text per member and use enumTexts. Faction names in the summons repeat those
 * in heroes.ts.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * The description tells the player what an asset does or how to get it.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['実績ポイント', '実績の達成で獲得'],
  bountyPoint: ['懸賞ポイント', '懸賞クエストの受注に使い、豪華な報酬を得られる'],
  gold: ['コイン', 'ゲーム内の基本通貨'],
  diamond: ['ダイヤ', 'ゲーム内のプレミアム通貨'],
  gear: ['装備', '武器と防具'],
  exp: ['経験値', 'プレイヤーレベルを上げ、新たなコンテンツを開放する'],
  expeditionEnergy: ['悪魔の血', '英雄の怒気を全回復する'],
  expeditionHeal: ['魔法のパン', '英雄のHPを全回復する'],
  expeditionRevive: ['魂の石', '倒れた英雄を復活させる'],
  guildExp: ['ギルド経験値', 'ギルドの成長度を示す'],
  hero: ['英雄', '共に戦う仲間たち'],
  heroExp: ['英雄経験値', '英雄のレベルアップに使用'],
  item: ['アイテム', '消耗品と素材'],
  summonShard: ['召喚の欠片', '英雄召喚で獲得し、欠片召喚に使用'],
  trinket: ['アクセサリー', '装身具とお守り'],
  vipExp: ['VIP経験値', 'VIPレベルを上げ、限定特典を得られる'],
  solitaryCoin: ['孤独コイン', '孤独ショップの商品1つの購入上限を、ランダムに増やす'],
  solitaryEnergy: ['孤独エネルギー', '現在の英雄の怒気を全回復する'],
  solitaryHeal: ['孤独ヒール', '現在の英雄のHPを全回復する'],
  solitaryPoison: ['毒薬', '現在のボスに毒を盛る'],
  identifiedGear: ['鑑定済み装備', '鑑定された装備'],
  mount: ['騎乗ペット', '移動速度が上がる'],
  crystal: ['クリスタル', '希少なゲーム内通貨'],
});

/**
 * Keep these words equal to the gear entries of attrSource in heroes.ts.
 */
export const gearType = enumTexts(GearType, {
  weapon: '武器',
  ring: '指輪',
  helmet: '兜',
  armor: '鎧',
  belt: 'ベルト',
  boots: 'ブーツ',
  cloak: 'マント',
  bracers: '腕輪',
  gloves: '手袋',
  shield: '盾',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: '使用',
  assemble: '合成',
  summon: '召喚',
});

/**
 * general is the one shop whose name does not end in "ショップ".
 */
export const shopType = enumTexts(ShopType, {
  gold: 'コインショップ',
  general: '雑貨屋',
  daily: 'デイリーショップ',
  arena: 'アリーナショップ',
  expedition: '遠征ショップ',
  guild: 'ギルドショップ',
  hero: '英雄ショップ',
  wheel: 'ガチャショップ',
  summon: '召喚ショップ',
  battlePass: 'バトルパスショップ',
});

/**
 * Each member ending in 10 has the same name as its single counterpart, so the name alone does not
 * tell them apart. The premium description covers the guarantee for ten summons.
 */
export const summonType = enumNames(SummonType, {
  basic: ['ノーマル召喚', '星1～5の英雄を召喚'],
  basic10: ['ノーマル召喚'],
  premium: ['高級召喚', '星3～5の英雄を召喚。10連で星5の英雄が確定'],
  premium10: ['高級召喚'],
  point: ['欠片召喚', '星5の英雄が確定'],
  seerUndead: ['アンデッド'],
  seerUndead10: ['アンデッド'],
  seerArcane: ['アルケイン'],
  seerArcane10: ['アルケイン'],
  seerDemon: ['アビス'],
  seerDemon10: ['アビス'],
  seerNature: ['ネイチャー'],
  seerNature10: ['ネイチャー'],
  seerLightAndShadow: ['光/闇'],
  seerLightAndShadow10: ['光/闇'],
});

/**
 * approved reads "決済処理中", still being processed; only completed tells the player that the payment
 * is finished.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: '決済処理中',
  completed: '決済完了',
  declined: '決済失敗',
  error: '決済エラー',
});
