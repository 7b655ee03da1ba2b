/*
 * Translates the enums for currencies and other assets, gear slots, item actions, shops, summons
 * and payments. Assets and summons are passed as arrays, where the second text is a description;
 * the remaining tables give one label per member. Summon names reuse the faction words from
 * heroes.ts, so both places should change together.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Every asset has both a name and a description. The expedition and solitary entries split into
 * similar recovery items, but their scope differs: the solitary energy and heal texts speak of the
 * current hero, and the poison text of the current boss.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Thành tựu', 'Kiếm được khi hoàn thành thành tựu'],
  bountyPoint: ['Điểm Truy nã', 'Dùng để nhận nhiệm vụ truy nã với phần thưởng lớn'],
  gold: ['Vàng', 'Tiền tệ cơ bản trong game'],
  diamond: ['Kim cương', 'Tiền tệ cao cấp trong game'],
  gear: ['Trang bị', 'Trang bị và vũ khí'],
  exp: ['Kinh nghiệm', 'Tăng cấp người chơi và mở khóa nội dung mới'],
  expeditionEnergy: ['Máu Quỷ', 'Hồi đầy năng lượng của anh hùng'],
  expeditionHeal: ['Bánh Ma thuật', 'Hồi đầy HP của anh hùng'],
  expeditionRevive: ['Đá Hồi sinh', 'Hồi sinh anh hùng đã ngã'],
  guildExp: ['EXP Bang hội', 'Phản ánh cấp tiến độ bang hội'],
  hero: ['Anh hùng', 'Nhân vật có thể chơi'],
  heroExp: ['EXP Anh hùng', 'Dùng để nâng cấp anh hùng'],
  item: ['Vật phẩm', 'Vật phẩm tiêu hao và nguyên liệu'],
  summonShard: ['Mảnh triệu hồi', 'Nhận từ triệu hồi anh hùng để triệu hồi bằng mảnh'],
  trinket: ['Trang sức', 'Phụ kiện và bùa hộ mệnh'],
  vipExp: ['EXP VIP', 'Tăng cấp VIP để nhận đặc quyền'],
  solitaryCoin: ['Xu Hầm ngục Cô độc', 'Tăng giới hạn mua của một vật phẩm ngẫu nhiên tại Cửa hàng Cô độc'],
  solitaryEnergy: ['Năng lượng Hầm ngục', 'Hồi đầy Năng lượng của anh hùng hiện tại'],
  solitaryHeal: ['Hồi máu Hầm ngục', 'Hồi đầy HP của anh hùng hiện tại'],
  solitaryPoison: ['Đầu độc thủ lĩnh', 'Đầu độc boss hiện tại.'],
  identifiedGear: ['Trang bị đã giám định', 'Trang bị đã giám định'],
  mount: ['Thú cưỡi', 'Tăng tốc độ di chuyển'],
  crystal: ['Tinh thể', 'Tiền tệ hiếm trong game'],
});

/**
 * These slot names are repeated in attrSource in heroes.ts, which labels the attribute bonus
 * coming from each slot.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Vũ khí',
  ring: 'Nhẫn',
  helmet: 'Mũ',
  armor: 'Giáp',
  belt: 'Thắt lưng',
  boots: 'Giày',
  cloak: 'Áo choàng',
  bracers: 'Tay giáp',
  gloves: 'Găng tay',
  shield: 'Khiên',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Dùng',
  assemble: 'Hợp thành',
  summon: 'Triệu hồi',
});

/**
 * Every label starts with "Cửa hàng", so it can stand alone as a title without the word for shop
 * being added around it.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Cửa hàng Vàng',
  general: 'Cửa hàng Tổng hợp',
  daily: 'Cửa hàng Mỗi ngày',
  arena: 'Cửa hàng Đấu trường',
  expedition: 'Cửa hàng Viễn chinh',
  guild: 'Cửa hàng Bang hội',
  hero: 'Cửa hàng Anh hùng',
  wheel: 'Cửa hàng Vòng quay',
  summon: 'Cửa hàng Triệu hồi',
  battlePass: 'Cửa hàng Battle Pass',
});

/**
 * A member ending in 10 has the same name as its single counterpart and carries no description, so
 * the name alone cannot tell the two apart. The tenfold guarantee of a 5-star hero is stated in
 * the text of premium, not of premium10. If the guarantee or the star range changes, that sentence
 * must be edited by hand.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Cơ bản', 'Triệu hồi anh hùng 1-5 sao'],
  basic10: ['Cơ bản'],
  premium: ['Cao cấp', 'Triệu hồi anh hùng 3-5 sao. Triệu hồi ×10 chắc chắn có anh hùng 5 sao.'],
  premium10: ['Cao cấp'],
  point: ['Mảnh', 'Chắc chắn nhận anh hùng 5 sao'],
  seerUndead: ['Xác sống'],
  seerUndead10: ['Xác sống'],
  seerArcane: ['Huyền thuật'],
  seerArcane10: ['Huyền thuật'],
  seerDemon: ['Vực thẳm'],
  seerDemon10: ['Vực thẳm'],
  seerNature: ['Tự nhiên'],
  seerNature10: ['Tự nhiên'],
  seerLightAndShadow: ['Ánh sáng/Bóng tối'],
  seerLightAndShadow10: ['Ánh sáng/Bóng tối'],
});

/**
 * approved is worded as payment still being processed; completed is the one that announces
 * success. Swapping them would tell players that a purchase had finished too early.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Đang xử lý thanh toán',
  completed: 'Thanh toán thành công',
  declined: 'Thanh toán thất bại',
  error: 'Lỗi thanh toán',
});
