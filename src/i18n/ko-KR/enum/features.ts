/*
 * Gives Korean texts to the enums for game features, rankings, privileges, events, claims and
 * menus. enumNames receives a list for each member, with a name and sometimes a second text, while
 * enumTexts receives one plain string. Keys are the member names of the enum passed alongside
 * them.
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
 * These names recur in other enums, for example "망각의 탑" and "고독의 던전" in leaderboardType, so change
 * them together.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['아레나'],
  artifact: ['신기'],
  dailyQuest: ['일일 임무'],
  event: ['이벤트'],
  expedition: ['원정'],
  treasure: ['보물 탐사'],
  guild: ['길드'],
  heroManagement: ['영웅 관리'],
  leaderBoard: ['랭킹'],
  lineup: ['진형'],
  achievement: ['업적'],
  diamondStore: ['다이아몬드 상점', ''],
  store: ['상점'],
  summonHero: ['영웅 소환'],
  bounty: ['현상금'],
  tower: ['망각의 탑'],
  trial: ['시련'],
  travel: ['여행'],
  wheel: ['럭키 룰렛'],
  solitary: ['고독의 던전'],
  battlePass: ['배틀패스'],
  adventure: ['모험'],
  campaign: ['캠페인'],
  auction: ['경매장'],
  teamArena: ['팀 아레나'],
  worldBoss: ['월드 보스'],
  community: ['커뮤니티'],
});

/**
 * The second text labels what the ranking measures: points for arena, level for guild, floors for
 * tower, steps for travel.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['캠페인', '스테이지'],
  combatPower: ['전투력', '전투력'],
  arena: ['아레나', '점수'],
  guild: ['길드', '레벨'],
  tower: ['망각의 탑', '층수'],
  heroCodex: ['영웅 도감', '활성화'],
  achievement: ['업적', '업적'],
  treasure: ['보물 탐사', '점수'],
  solitary: ['고독의 던전', '층수'],
  teamArena: ['팀 아레나', '점수'],
  travel: ['여행', '걸음 수'],
});

/**
 * Labels only, without amounts, so the value of a privilege has to be shown beside them.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: '영웅 가방 추가 슬롯 상한',
  arenaFreeTimes: '아레나 일일 추가 무료 횟수',
  fastLootTimes: '빠른 보상 무료 횟수',
  bountyQuestExt: '현상금 임무 수량 상한',
  buyGoldBonus: '골드 구매 추가 보너스',
  buyHeroExpBonus: '영웅 경험치 구매 추가 보너스',
  idleDurationExt: '오프라인 시간',
  idleGoldBonus: '오프라인 골드 보너스',
  idleExpBonus: '오프라인 경험치 보너스',
  idleHeroExpBonus: '오프라인 영웅 경험치 보너스',
  trialBuyTimes: '시련 구매',
  dawnBoxExt: '새벽 상자 기록 수',
  gearBagExt: '장비 가방 추가 슬롯',
  travelRestoreExt: '여행 일일 추가 회복 횟수',
});

export const difficulty = enumTexts(Difficulty, {
  easy: '쉬움',
  normal: '보통',
  hard: '어려움',
  crazy: '광기',
  nightmare: '악몽',
  despair: '절망',
  death: '죽음',
  hell: '지옥',
});

export const eventCategory = enumTexts(EventCategory, {
  common: '진행 중',
  timed: '한정',
  beginner: '신규',
});

/**
 * claimable means the reward is waiting, claimed that it has been collected.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: '수락 가능',
  active: '진행 중',
  claimable: '수령 가능',
  failed: '실패',
  claimed: '수령 완료',
});

/**
 * travel is "이동" (move) here, unlike the feature "여행" (journey).
 */
export const menuType = enumTexts(MenuType, {
  attack: '공격',
  buy: '구매',
  interact: '상호작용',
  pick: '줍기',
  quest: '퀘스트',
  talk: '대화',
  travel: '이동',
});
