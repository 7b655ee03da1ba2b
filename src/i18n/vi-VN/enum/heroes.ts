/*
 * Translates the enums that describe heroes: attributes, where attribute values come from,
 * classes, factions, quality and lineups. Attributes and factions are name and explanation pairs,
 * the others single labels. That difference shows in the references of cfg/utils.ts, which use a
 * .name part for attribute but none for classType. Several texts quote names defined in a
 * neighbouring table, so a renamed term has to be followed through the file.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The first text is the name, the second the explanation. Names recur inside other entries:
 * strength, agility, intellect and stamina list the attributes they raise, and the five class
 * damage entries, dmgAssassin to dmgWarrior, repeat the class labels from classType.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Tấn công', 'Tăng sát thương gây ra'],
  defense: ['Phòng thủ', 'Tăng Phòng thủ và giảm sát thương trực tiếp nhận'],
  health: ['HP', 'Tăng HP tối đa'],
  speed: ['Tốc độ', 'Ảnh hưởng thứ tự lượt trong trận đấu'],
  expertise: ['Chính xác', 'Khắc chế Chặn của mục tiêu'],
  block: ['Chặn', 'Có xác suất chặn sát thương trực tiếp và giảm sát thương nhận'],
  ctrl: ['Xác suất khống chế', 'Tăng tỷ lệ kỹ năng khống chế trúng'],
  ctrlImmunity: ['Miễn khống chế', 'Giảm tỷ lệ bị kỹ năng khống chế trúng'],
  crit: ['CRIT', 'Tăng tỷ lệ CRIT'],
  critResist: ['Kháng bạo kích', 'Giảm tỷ lệ bị chí mạng'],
  damage: ['Sát thương', 'Tăng sát thương gây ra'],
  dmgRed: ['Giảm sát thương', 'Giảm sát thương nhận'],
  dmgCrit: ['Sát thương bạo kích', 'Tăng hệ số sát thương khi CRIT'],
  defBreak: ['Phá Giáp', 'Giảm khả năng giảm sát thương Phòng thủ của mục tiêu'],
  heal: ['Hồi máu', 'Tăng lượng hồi phục nhận'],
  dmgAssassin: ['Sát thương lên Sát thủ', 'Tăng sát thương gây ra lên anh hùng Sát thủ'],
  dmgMage: ['Sát thương lên Pháp sư', 'Tăng sát thương gây ra lên anh hùng Pháp sư'],
  dmgPriest: ['Sát thương lên Mục sư', 'Tăng sát thương gây ra lên anh hùng Mục sư'],
  dmgRanger: ['Sát thương lên Cung thủ', 'Tăng sát thương gây ra lên anh hùng Cung thủ'],
  dmgWarrior: ['Sát thương lên Chiến binh', 'Tăng sát thương gây ra lên anh hùng Chiến binh'],
  initEnergy: ['Năng lượng ban đầu', 'Năng lượng khi bắt đầu trận đấu'],
  moveSpeed: ['Tốc độ di chuyển', 'Tốc độ di chuyển trên bản đồ phiêu lưu'],
  strength: ['Sức mạnh', 'Mỗi điểm tăng Tấn công, Phòng thủ, Giảm sát thương và Phá giáp'],
  agility: ['Nhanh nhẹn', 'Mỗi điểm tăng HP, Tốc độ, CRIT và Chính xác'],
  intellect: ['Trí tuệ', 'Mỗi điểm tăng Tấn công, Hồi phục, Sát thương chí mạng và Sát thương kỹ năng'],
  stamina: ['Thể lực', 'Mỗi điểm tăng HP, Phòng thủ, Giảm sát thương và Chặn'],
});

/**
 * The ten gear slot labels match those of gearType in items.ts, for example "Vũ khí" for both
 * gearWeapon and weapon. Change them together, or one slot will appear under two names.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Chỉ số cơ bản',
  level: 'Cấp Anh hùng',
  star: 'Sao Anh hùng',
  gem: 'Ngọc Anh hùng',
  gearSet: 'Hiệu ứng bộ',
  gearArmor: 'Giáp',
  gearBelt: 'Thắt lưng',
  gearBoots: 'Giày',
  gearCloak: 'Áo choàng',
  gearBracers: 'Tay giáp',
  gearGloves: 'Găng tay',
  gearHelmet: 'Mũ',
  gearRing: 'Nhẫn',
  gearShield: 'Khiên',
  gearWeapon: 'Vũ khí',
  gemRefine: 'Tinh luyện ngọc',
  guild: 'Thưởng Bang hội',
  skill: 'Kỹ năng',
  trinket: 'Trang sức',
  artifact: 'Thần khí',
  mob: 'Quái vật',
  mount: 'Thú cưỡi',
});

/**
 * The same words appear in the class damage attributes above, both in their names and in their
 * explanations.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Chiến binh',
  mage: 'Pháp sư',
  priest: 'Mục sư',
  assassin: 'Sát thủ',
  ranger: 'Cung thủ',
});

/**
 * The first six members are real factions; all, mixed, basic and premium describe groups of them.
 * The basic text lists undead, arcane, demon and nature, and the premium text lists shadow and
 * light, so moving a faction between groups means rewriting those sentences. The demon faction is
 * displayed as "Vực thẳm", the abyss, not as a literal translation of its key.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Xác sống', 'Những linh hồn bất an của kẻ đã ngã'],
  arcane: ['Huyền thuật', 'Bậc thầy phép thuật huyền bí'],
  demon: ['Vực thẳm', 'Ác quỷ từ khe nứt'],
  nature: ['Tự nhiên', 'Người bảo vệ hoang dã'],
  shadow: ['Bóng tối', 'Sứ giả của bóng đêm'],
  light: ['Ánh sáng', 'Thánh chiến binh của Ánh sáng'],
  all: ['Tất cả', 'Mọi phe'],
  mixed: ['Hỗn hợp', 'Gồm phe cơ bản và cao cấp'],
  basic: ['Cơ bản', 'Gồm Xác sống, Huyền thuật, Vực thẳm và Tự nhiên'],
  premium: ['Cao cấp', 'Gồm Bóng tối và Ánh sáng'],
});

/**
 * The artifact quality reads "Thần thoại", mythic, while the artifact item system is called "Thần
 * khí". The shared key does not make the two labels interchangeable.
 */
export const quality = enumTexts(Quality, {
  common: 'Thông thường',
  uncommon: 'Ít gặp',
  rare: 'Hiếm',
  epic: 'Sử thi',
  legendary: 'Truyền thuyết',
  artifact: 'Thần thoại',
});

export const lineupType = enumTexts(LineupType, {
  attack: 'Đội hình tấn công',
  arenaDefense: 'Đội hình phòng thủ Đấu trường',
  expedition: 'Đội hình Viễn chinh',
});
