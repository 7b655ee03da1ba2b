/*
 * Chinese labels for assets, gear, item actions, shops, summons and payment states. Assets and
 * most single summons need explanations or distinct names and go through enumNames, and the
 * remaining tables are single labels through enumTexts.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Each asset has a name and a description. Where the name already says everything, as with hero,
 * item and trinket, the description just repeats it, so the second text is filled for each asset.
 * The expedition and solitary items look alike but differ in target: the former act on a chosen
 * hero, the latter on the current one.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['成就积分', '完成成就任务之后获得的积分'],
  bountyPoint: ['悬赏积分', '用于接取悬赏任务，可以获得大量任务奖励'],
  gold: ['金币', '游戏中的基础货币'],
  diamond: ['钻石', '游戏中的高级货币'],
  gear: ['装备', '装备与武装'],
  exp: ['经验', '提升玩家等级，解锁更多游戏玩法'],
  expeditionEnergy: ['恶魔之血', '恢复指定英雄100%的能量值'],
  expeditionHeal: ['魔法面包', '恢复指定英雄100%的生命值'],
  expeditionRevive: ['灵魂石', '复活指定的英雄'],
  guildExp: ['公会经验', '公会经验是体现公会成长度的属性'],
  hero: ['英雄', '英雄'],
  heroExp: ['英雄经验', '用于在英雄界面提升英雄等级'],
  item: ['物品', '物品'],
  summonShard: ['召唤碎片', '进行英雄召唤后获得的碎片，可以进行英雄碎片召唤'],
  trinket: ['饰品', '饰品'],
  vipExp: ['VIP经验', '提升VIP等级的经验，解锁更多VIP福利'],
  solitaryCoin: ['孤独币', '提升孤独商店随机物品的购买上限'],
  solitaryEnergy: ['孤独能量', '完全恢复当前英雄能量'],
  solitaryHeal: ['孤独治疗', '完全恢复当前英雄生命'],
  solitaryPoison: ['毒药', '毒杀当前守关领主。'],
  identifiedGear: ['已鉴定装备', '已经被鉴定过的装备'],
  mount: ['坐骑', '提升移动速度的坐骑'],
  crystal: ['水晶', '游戏中的稀有货币'],
});

export const gearType = enumTexts(GearType, {
  weapon: '武器',
  ring: '戒指',
  helmet: '头盔',
  armor: '衣服',
  belt: '腰带',
  boots: '靴子',
  cloak: '披风',
  bracers: '护腕',
  gloves: '手套',
  shield: '盾牌',
});

/**
 * The none entry is an empty label, so code that draws a button from this table gets no text for
 * it.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: '使用',
  assemble: '合成',
  summon: '召唤',
});

export const shopType = enumTexts(ShopType, {
  gold: '金币商店',
  general: '杂货店',
  daily: '每日商店',
  arena: '竞技场商店',
  expedition: '远征商店',
  guild: '公会商店',
  hero: '英雄商店',
  wheel: '转盘商店',
  summon: '召唤商店',
  battlePass: '战令商店',
});

/**
 * Members ending in 10 are the tenfold variants and carry a name without a description. Each seer
 * pair shares one name, so the name alone cannot tell a single summon from a tenfold one.
 */
export const summonType = enumNames(SummonType, {
  basic: ['普通召唤', '召唤1-5星英雄'],
  basic10: ['普通召唤'],
  premium: ['高级', '召唤3-5星英雄，10连保底5星。'],
  premium10: ['高级召唤'],
  point: ['碎片召唤', '必得5星英雄'],
  seerUndead: ['亡灵'],
  seerUndead10: ['亡灵'],
  seerArcane: ['奥术'],
  seerArcane10: ['奥术'],
  seerDemon: ['深渊'],
  seerDemon10: ['深渊'],
  seerNature: ['自然'],
  seerNature10: ['自然'],
  seerLightAndShadow: ['光/暗'],
  seerLightAndShadow10: ['光/暗'],
});

/**
 * An approved payment still reads as being processed (付款处理中). Success is worded for completed
 * alone, so the two must not be swapped.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: '付款处理中',
  completed: '支付成功',
  declined: '支付失败',
  error: '支付错误',
});
