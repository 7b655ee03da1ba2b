/*
 * Names the things players own, buy and summon, along with shop and payment states. Currencies and
 * items carry a description saying what they are for, while gear slots and shops need a name
 * alone.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Expedition supplies act on heroes in general, while the solitary energy and healing entries say
 * they restore the current hero, so the two sets are not interchangeable. gear and identifiedGear
 * are separate assets.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['成就', '完成成就獲得'],
  bountyPoint: ['懸賞積分', '用於接取懸賞任務獲取豐厚獎勵'],
  gold: ['金幣', '基礎遊戲貨幣'],
  diamond: ['鑽石', '高級遊戲貨幣'],
  gear: ['裝備', '裝備與武裝'],
  exp: ['經驗', '提升玩家等級並解鎖新內容'],
  expeditionEnergy: ['魔血', '完全恢復英雄能量'],
  expeditionHeal: ['魔法麵包', '完全恢復英雄生命'],
  expeditionRevive: ['復活石', '復活陣亡英雄'],
  guildExp: ['公會經驗', '反映公會等級進度'],
  hero: ['英雄', '可操控角色'],
  heroExp: ['英雄經驗', '用於提升英雄等級'],
  item: ['道具', '消耗品與材料'],
  summonShard: ['召喚碎片', '英雄召喚獲得，用於碎片召喚'],
  trinket: ['飾品', '配飾與護符'],
  vipExp: ['VIP經驗', '提升VIP等級獲取專屬特權'],
  solitaryCoin: ['孤獨幣', '提升孤獨商店隨機物品的購買上限'],
  solitaryEnergy: ['孤獨能量', '完全恢復當前英雄能量'],
  solitaryHeal: ['孤獨治療', '完全恢復當前英雄生命'],
  solitaryPoison: ['孤獨毒藥', '毒殺當前首領。'],
  identifiedGear: ['已鑑定裝備', '已完成鑑定的裝備'],
  mount: ['坐騎', '提升移動速度'],
  crystal: ['水晶', '稀有遊戲貨幣'],
});

export const gearType = enumTexts(GearType, {
  weapon: '武器',
  ring: '戒指',
  helmet: '頭盔',
  armor: '衣服',
  belt: '腰帶',
  boots: '靴子',
  cloak: '披風',
  bracers: '護腕',
  gloves: '手套',
  shield: '盾牌',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: '使用',
  assemble: '合成',
  summon: '召喚',
});

export const shopType = enumTexts(ShopType, {
  gold: '金幣商店',
  general: '雜貨店',
  daily: '每日商店',
  arena: '競技場商店',
  expedition: '遠征商店',
  guild: '公會商店',
  hero: '英雄商店',
  wheel: '轉盤商店',
  summon: '召喚商店',
  battlePass: '戰令商店',
});

/**
 * Entries ending in 10 share the name of their single version and carry no description. The
 * ten-pull promise of a 5-star hero therefore sits in premium's text, not premium10's.
 */
export const summonType = enumNames(SummonType, {
  basic: ['基礎', '召喚1-5星英雄'],
  basic10: ['基礎'],
  premium: ['高級', '召喚3-5星英雄，10連保底5星。'],
  premium10: ['高級'],
  point: ['碎片', '保底5星英雄'],
  seerUndead: ['亡靈'],
  seerUndead10: ['亡靈'],
  seerArcane: ['奧術'],
  seerArcane10: ['奧術'],
  seerDemon: ['深淵'],
  seerDemon10: ['深淵'],
  seerNature: ['自然'],
  seerNature10: ['自然'],
  seerLightAndShadow: ['光/暗'],
  seerLightAndShadow10: ['光/暗'],
});

/**
 * approved reads as still processing (付款處理中); success is shown for completed alone.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: '付款處理中',
  completed: '付款成功',
  declined: '付款失敗',
  error: '付款錯誤',
});
