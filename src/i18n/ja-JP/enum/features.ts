/*
 * Supplies the Japanese labels for game features, leaderboards, privileges, difficulties, events,
 * claim states and menu actions. Each table is tied to its enum by one of two helpers. enumNames
 * takes a list of one or two texts for each member, and enumTexts takes a single text.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  ClaimStatus,
  Difficulty,
  EventCategory,
  FeatureType,
  LeaderboardType,
  MenuType,
  PrivilegeType,
} from '@/proto-enums';

/**
 * The member travel is a feature here, "旅行", but an action in menuType, "移動", so the two must not
 * share a translation.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['アリーナ'],
  artifact: ['神器'],
  dailyQuest: ['デイリーミッション'],
  event: ['イベント'],
  expedition: ['遠征'],
  treasure: ['探索'],
  guild: ['ギルド'],
  heroManagement: ['英雄の管理'],
  leaderBoard: ['ランキング'],
  lineup: ['陣形'],
  achievement: ['実績'],
  diamondStore: ['ダイヤショップ', ''],
  store: ['ショップ'],
  summonHero: ['英雄召喚'],
  bounty: ['懸賞'],
  tower: ['忘却の塔'],
  trial: ['試練'],
  travel: ['旅行'],
  wheel: ['ラッキーガチャ'],
  solitary: ['孤独のダンジョン'],
  battlePass: ['バトルパス'],
  adventure: ['冒険'],
  campaign: ['キャンペーン'],
  auction: ['オークション'],
  teamArena: ['チームアリーナ'],
  worldBoss: ['ワールドボス'],
  community: ['コミュニティ'],
});

/**
 * The second text names what is ranked, such as stages for the campaign or steps for travel.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['キャンペーン', 'ステージ'],
  combatPower: ['戦力', '戦力'],
  arena: ['アリーナ', 'スコア'],
  guild: ['ギルド', 'レベル'],
  tower: ['忘却の塔', '階層'],
  heroCodex: ['英雄図鑑', '解放数'],
  achievement: ['実績', '実績数'],
  treasure: ['探索', 'スコア'],
  solitary: ['孤独のダンジョン', '階層'],
  teamArena: ['チームアリーナ', 'スコア'],
  travel: ['旅行', '歩数'],
});

/**
 * These labels say what is extended or added, without the amount.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: '英雄枠 上限追加',
  arenaFreeTimes: 'アリーナ 毎日無料挑戦回数追加',
  fastLootTimes: '高速報酬の無料回数',
  bountyQuestExt: '懸賞クエスト上限数追加',
  buyGoldBonus: 'コイン購入時 ボーナス報酬',
  buyHeroExpBonus: '英雄経験値購入時 ボーナス報酬',
  idleDurationExt: 'オフライン時間',
  idleGoldBonus: 'オフラインコインボーナス',
  idleExpBonus: 'オフライン経験値ボーナス',
  idleHeroExpBonus: 'オフライン英雄経験値ボーナス',
  trialBuyTimes: '試練購入',
  dawnBoxExt: 'ドーンボックス記録数',
  gearBagExt: '装備バッグ枠拡張',
  travelRestoreExt: '旅行の毎日追加回復回数',
});

export const difficulty = enumTexts(Difficulty, {
  easy: '初級',
  normal: '中級',
  hard: '上級',
  crazy: '狂気',
  nightmare: 'ナイトメア',
  despair: '絶望',
  death: 'デス',
  hell: 'ヘル',
});

export const eventCategory = enumTexts(EventCategory, {
  common: '開催中',
  timed: '期間限定',
  beginner: '初心者',
});

/**
 * claimable is worded as collecting the reward, and claimed as having collected it.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: '受注可能',
  active: '進行中',
  claimable: '報酬受取',
  failed: '失敗',
  claimed: '受取済み',
});

/**
 * These are short words for actions, not names of features.
 */
export const menuType = enumTexts(MenuType, {
  attack: '攻撃',
  buy: '購入',
  interact: '調べる',
  pick: '拾う',
  quest: 'クエスト',
  talk: '会話',
  travel: '移動',
});
