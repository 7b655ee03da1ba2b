/*
 * Gives each map tile id a Vietnamese name and a short description. The table goes through
 * tileTexts, and the result must fit the type of the English tile export. Stretches of coast that
 * look alike share one description constant and differ just in their numbered names.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven rocky shore tiles, 90007 to 90013, so an edit here changes the description
 * of each of them.
 */
const SHORE =
  'Sóng vỗ vào đá đen, bụi nước mang vị muối và mùi xác tàu cũ. Hải tặc thích cập bờ ở đây, khuất tầm mắt dân làng.';
/**
 * Shared by the twelve golden beach tiles. Wording that fits a single beach belongs in that tile's
 * own entry instead.
 */
const BEACH = 'Cát vàng ấm áp trải đến tận chân trời. Khi triều rút, cua bò ra, và dạo này chúng to quá mức.';

/**
 * Each pair is name first, description second. Beach numbers do not follow the ids: 90017 is beach
 * 3, 90018 is beach 5, and beaches 4 and 11 sit at 90026 and 90030. Keep the number with its id
 * when sorting or adding tiles.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Làng chài Mũi',
    'Lưới phơi giữa những ngôi nhà xiêu vẹo cuối dải đất. Thuyền từ Đảo Bình Minh cập bến ở đây.',
  ],
  90001: [
    'Túp lều Trưởng làng',
    'Sách, thảo dược khô và ngọn lửa không bao giờ tắt. Ai cần lời khuyên đều đến đây trước tiên.',
  ],
  90002: [
    'Quảng trường Bình Minh',
    'Trái tim của ngôi làng. Tia nắng đầu tiên của cả vương quốc rọi lên giếng cổ này.',
  ],
  90003: ['Túp lều tồi tàn', 'Tổ ấm của riêng bạn. Mái dột, nhưng cảnh biển thì vô giá.'],
  90004: [
    'Túp lều Ngư dân',
    'Nơi này ám mùi khói và cá trích. Ngọn đèn bên cửa sổ dẫn lối cho thuyền về muộn.',
  ],
  90005: ['Túp lều gỗ', 'Có người chất củi ở đây như thể mùa đông đã đến trước cổng.'],
  90006: [
    'Cổng làng',
    'Hai cột gỗ chạm khắc và lối mòn dẫn vào hoang dã. Dân làng chạm vào gỗ lấy may trước khi đi.',
  ],
  90007: ['Bờ đá 1', SHORE],
  90008: ['Bờ đá 2', SHORE],
  90009: ['Bờ đá 3', SHORE],
  90010: ['Bờ đá 4', SHORE],
  90011: ['Bờ đá 5', SHORE],
  90012: ['Bờ đá 6', SHORE],
  90013: ['Bờ đá 7', SHORE],
  90014: [
    'Trại cướp biển',
    'Thùng cướp được, buồm rách và đống lửa cháy suốt đêm. Thuyền trưởng hải tặc coi đây là nhà mình.',
  ],
  90015: ['Bãi Vàng 1', BEACH],
  90016: ['Bãi Vàng 2', BEACH],
  90017: ['Bãi Vàng 3', BEACH],
  90018: ['Bãi Vàng 5', BEACH],
  90019: ['Bãi Vàng 6', BEACH],
  90020: ['Bãi Vàng 7', BEACH],
  90021: ['Bãi Vàng 8', BEACH],
  90022: ['Bãi Vàng 9', BEACH],
  90023: ['Bãi Vàng 10', BEACH],
  90024: ['Bãi Vàng 12', BEACH],
  90025: [
    'Bến cũ bỏ hoang',
    'Nửa số ván đã mất. Thỉnh thoảng vẫn có thuyền neo ở đây, nhưng không bao giờ vào ban ngày.',
  ],
  90026: ['Bãi Vàng 4', BEACH],
  90027: [
    'Hang Thủy triều',
    'Biển đã khoét rỗng vách đá. Có tiếng lách cách trong bóng tối, lặp đi lặp lại, như càng gõ vào đá.',
  ],
  90028: [
    'Hang Thủy triều Sâu',
    'Ánh nắng không tới được nơi này. Vách hang lấp lánh như thủy tinh, và có một vách đang thở.',
  ],
  90029: ['Bến Bình Minh', 'Từ đây thuyền khởi hành đi Aveon. Ít ai đã đi mà từng muốn quay lại.'],
  90030: ['Bãi Vàng 11', BEACH],
});
