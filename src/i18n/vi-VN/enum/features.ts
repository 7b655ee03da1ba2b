/*
 * Translates the enums for features, rankings, privileges, events and menus. Tables passed to
 * enumNames hold arrays with a name and an optional second text, while those passed to enumTexts
 * hold one string per member. No English type is annotated here, so key checking is left to those
 * two helpers.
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
 * Most entries carry a name alone; diamondStore adds a second text that tells the player to buy
 * diamonds.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Đấu trường'],
  artifact: ['Thần khí'],
  dailyQuest: ['Nhiệm vụ hàng ngày'],
  event: ['Sự kiện'],
  expedition: ['Viễn chinh'],
  treasure: ['Kho báu'],
  guild: ['Bang hội'],
  heroManagement: ['Quản lý anh hùng'],
  leaderBoard: ['Bảng xếp hạng'],
  lineup: ['Đội hình'],
  achievement: ['Thành tựu'],
  diamondStore: ['Cửa hàng Kim cương', 'Mua Kim cương'],
  store: ['Cửa hàng'],
  summonHero: ['Triệu hồi anh hùng'],
  bounty: ['Nhiệm vụ Truy nã'],
  tower: ['Tháp Lãng quên'],
  trial: ['Thử luyện'],
  travel: ['Du hành'],
  wheel: ['Vòng quay May mắn'],
  solitary: ['Hầm ngục Cô độc'],
  battlePass: ['Battle Pass'],
  adventure: ['Phiêu lưu'],
  campaign: ['Chiến dịch'],
  auction: ['Nhà đấu giá'],
  teamArena: ['Đấu trường đội'],
  worldBoss: ['Boss thế giới'],
  community: ['Cộng đồng'],
});

/**
 * The second text names what is being ranked: stages for campaign, floors for tower, steps for
 * travel.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Chiến dịch', 'Ải'],
  combatPower: ['Lực chiến', 'Lực chiến'],
  arena: ['Đấu trường', 'Điểm'],
  guild: ['Bang hội', 'Cấp'],
  tower: ['Tháp Lãng quên', 'Tầng'],
  heroCodex: ['Codex anh hùng', 'Đã mở'],
  achievement: ['Thành tựu', 'Số lượng'],
  treasure: ['Kho báu', 'Điểm'],
  solitary: ['Hầm ngục Cô độc', 'Tầng'],
  teamArena: ['Đấu trường đội', 'Điểm'],
  travel: ['Du hành', 'Bước'],
});

/**
 * These labels describe the benefit without its amount, so they must read well beside a value
 * shown separately.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Sức chứa túi anh hùng',
  arenaFreeTimes: 'Lượt Đấu trường miễn phí mỗi ngày',
  fastLootTimes: 'Lượt Thưởng nhanh miễn phí',
  bountyQuestExt: 'Giới hạn nhiệm vụ truy nã',
  buyGoldBonus: 'Thưởng khi mua Vàng',
  buyHeroExpBonus: 'Thưởng khi mua EXP Anh hùng',
  idleDurationExt: 'Thời gian offline',
  idleGoldBonus: 'Thưởng Vàng offline',
  idleExpBonus: 'Thưởng EXP offline',
  idleHeroExpBonus: 'Thưởng EXP Anh hùng offline',
  trialBuyTimes: 'Lượt mua Thử luyện',
  dawnBoxExt: 'Số vị trí Hộp Bình Minh',
  gearBagExt: 'Ô túi trang bị thêm',
  travelRestoreExt: 'Lượt hồi phục du hành thêm mỗi ngày',
});

/**
 * "Thường" here means ordinary difficulty; eventCategory uses "Thường trực" for permanent events.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Dễ',
  normal: 'Thường',
  hard: 'Khó',
  crazy: 'Điên cuồng',
  nightmare: 'Ác mộng',
  despair: 'Tuyệt vọng',
  death: 'Tử vong',
  hell: 'Địa ngục',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'Thường trực',
  timed: 'Có thời hạn',
  beginner: 'Tân thủ',
});

/**
 * claimable is worded as the action "Nhận", whereas claimed is worded as a finished state. Mail
 * uses a different wording for its own claimable status.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Có sẵn',
  active: 'Đang làm',
  claimable: 'Nhận',
  failed: 'Thất bại',
  claimed: 'Đã nhận',
});

/**
 * Short verbs for the most part, since each names something the player can do; quest is a noun.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Tấn công',
  buy: 'Mua',
  interact: 'Tương tác',
  pick: 'Nhặt',
  quest: 'Nhiệm vụ',
  talk: 'Nói chuyện',
  travel: 'Du hành',
});
