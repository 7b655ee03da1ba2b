/*
 * Provides Korean names for assets, gear slots, item actions, shops, summons and payment states.
 * Assets and summons use enumNames because they can carry an explanation after the name; the rest
 * need one text each.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * The expedition and solitary items have similar effects but different scope: the solitary
 * explanations speak of the current hero or boss, so keep "현재" in them.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['업적 포인트', '업적을 달성하면 획득'],
  bountyPoint: ['현상금 포인트', '현상금 임무를 수락하고 풍성한 보상을 얻는 데 사용'],
  gold: ['골드', '게임의 기본 재화'],
  diamond: ['다이아몬드', '게임의 특별 재화'],
  gear: ['장비', '무기와 방어구'],
  exp: ['경험치', '플레이어 레벨을 올려 새로운 콘텐츠를 개방'],
  expeditionEnergy: ['악마의 피', '영웅의 분노를 모두 회복'],
  expeditionHeal: ['마법 빵', '영웅의 생명력을 모두 회복'],
  expeditionRevive: ['영혼석', '쓰러진 영웅을 부활'],
  guildExp: ['길드 경험치', '길드의 성장 정도를 나타냄'],
  hero: ['영웅', '함께 싸우는 동료들'],
  heroExp: ['영웅 경험치', '영웅 레벨업에 사용'],
  item: ['아이템', '소모품과 재료'],
  summonShard: ['소환 조각', '영웅 소환으로 획득하며 조각 소환에 사용'],
  trinket: ['장신구', '장식품과 부적'],
  vipExp: ['VIP 경험치', 'VIP 레벨을 올려 전용 혜택을 획득'],
  solitaryCoin: ['던전 코인', '던전 상점의 무작위 상품 구매 한도를 늘림'],
  solitaryEnergy: ['분노석', '현재 영웅의 분노를 모두 회복'],
  solitaryHeal: ['생명석', '현재 영웅의 생명력을 모두 회복'],
  solitaryPoison: ['독약', '현재 보스를 독에 걸리게 함'],
  identifiedGear: ['감정된 장비', '감정을 마친 장비'],
  mount: ['탈것', '이동 속도가 증가'],
  crystal: ['크리스탈', '희귀한 재화'],
});

export const gearType = enumTexts(GearType, {
  weapon: '무기',
  ring: '반지',
  helmet: '투구',
  armor: '갑옷',
  belt: '허리띠',
  boots: '신발',
  cloak: '망토',
  bracers: '팔찌',
  gloves: '장갑',
  shield: '방패',
});

/**
 * assemble shares the word "합성" with hero fusion in cmd-source.ts.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: '사용',
  assemble: '합성',
  summon: '소환',
});

export const shopType = enumTexts(ShopType, {
  gold: '골드 상점',
  general: '잡화점',
  daily: '일일 상점',
  arena: '아레나 상점',
  expedition: '원정 상점',
  guild: '길드 상점',
  hero: '영웅 상점',
  wheel: '룰렛 상점',
  summon: '소환 상점',
  battlePass: '배틀패스 상점',
});

/**
 * Each entry ending in 10 repeats the name of its counterpart without an explanation, so the name
 * alone does not tell the two apart. The explanation of premium also covers the tenfold summon,
 * which guarantees a 5-star hero.
 */
export const summonType = enumNames(SummonType, {
  basic: ['일반 소환', '1~5성 영웅 소환'],
  basic10: ['일반 소환'],
  premium: ['고급 소환', '3~5성 영웅 소환. 10회 소환 시 5성 영웅 확정'],
  premium10: ['고급 소환'],
  point: ['조각 소환', '5성 영웅 확정'],
  seerUndead: ['언데드'],
  seerUndead10: ['언데드'],
  seerArcane: ['비전'],
  seerArcane10: ['비전'],
  seerDemon: ['심연'],
  seerDemon10: ['심연'],
  seerNature: ['자연'],
  seerNature10: ['자연'],
  seerLightAndShadow: ['빛/어둠'],
  seerLightAndShadow10: ['빛/어둠'],
});

/**
 * approved reads as "payment in progress", not as success; only completed tells the player that
 * the payment succeeded.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: '결제 처리 중',
  completed: '결제 성공',
  declined: '결제 거절',
  error: '결제 오류',
});
