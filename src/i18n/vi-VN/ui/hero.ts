/*
 * Supplies the Vietnamese wording for hero management: the codex, fusing, converting, replacing,
 * reverting and disassembling heroes, along with gems, levels, stars and skills. Labels and tips
 * are fixed strings, while level and star numbers and the generic hero name are templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * generic uses two ICU plural choices, each with its leading space inside the branch so that an
 * omitted part leaves no stray blank. A {2} of 100 drops the faction and a {1} of -1 drops the
 * stars. Thus {1}=5 with {2}=3 gives 'Anh hùng [enum:factionType.3.name] 5 sao', and -1 with 100
 * gives just 'Anh hùng'. rarity keeps two sets of names for the same values: 6000 is 'Sử thi' but
 * txt_6000 is 'Siêu hiếm', so the sets aren't interchangeable.
 */
export const hero: typeof english.hero = {
  capacitySubject: 'Sức chứa anh hùng',
  codex: {
    empty: 'Không có anh hùng phù hợp',
    label: 'Codex',
  },
  convert: {
    desc: 'Chuyển anh hùng từ 6 sao trở lên thành anh hùng chỉ định.',
    label: 'Chuyển đổi',
  },
  disassemble: {
    confirm: 'Xác nhận phân giải anh hùng từ 4 sao trở lên',
    label: 'Phân giải',
  },
  faction: {
    counter: 'Khắc chế phe',
  },
  fuse: {
    desc: 'Hợp thành anh hùng 4 sao thành 5 sao, và 5 sao thành 6 sao.',
    label: 'Hợp thành',
    refundLabel: 'Tài nguyên hoàn trả',
  },
  gem: {
    convert: 'Chuyển đổi',
    convertTips:
      'Tạo ngẫu nhiên loại thuộc tính. Thuộc tính hiện tại chỉ bị thay sau khi xác nhận. Hủy sẽ không hoàn nguyên liệu.',
    lock: 'Khóa thuộc tính',
    refine: 'Tinh luyện',
    refineLimit: 'Đã đạt giới hạn tinh luyện',
    refineTips: 'Tăng thuộc tính của ngọc. Không đổi loại thuộc tính.',
    replace: 'Thay',
    upgradeLimit: 'Đã đạt giới hạn nâng cấp',
    upgradeTips: "Tăng thuộc tính của ngọc. Chọn 'Khóa thuộc tính' để giữ nguyên loại thuộc tính.",
  },
  hero: {
    empty: 'Không có anh hùng',
    generic: createTemplate(
      'Anh hùng{2, plural, =100 {} other { [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { {1} sao}}',
    ),
    label: 'Anh hùng',
  },
  level: {
    upgrade: createTemplate('Cấp +{1}'),
    upTitle: 'Lên cấp',
  },
  material: {
    factions: 'Phe áp dụng',
  },
  materialTips: [
    'Phân giải anh hùng sẽ trả lại trang bị đang mang cùng nguyên liệu đã dùng để lên cấp, thăng hạng, cường hóa và tinh luyện ngọc.',
  ],
  next: 'Anh hùng tiếp theo',
  previous: 'Anh hùng trước',
  rarity: {
    2000: 'Thông thường',
    4000: 'Hiếm',
    6000: 'Sử thi',
    8000: 'Truyền thuyết',
    10000: 'Thần thoại',
    12000: 'Vĩnh hằng',
    label: 'Độ hiếm',
    tip: 'Độ hiếm càng cao, càng cần nhiều Di vật Tiên tri để đổi anh hùng ở Cửa hàng Triệu hồi',
    txt_2000: 'Thông thường',
    txt_4000: 'Hiếm',
    txt_6000: 'Siêu hiếm',
    txt_8000: 'Cực hiếm',
    txt_10000: 'Tối thượng',
    txt_12000: 'Vĩnh hằng',
  },
  replace: {
    desc: 'Thay ngẫu nhiên anh hùng 4 sao và 5 sao.',
    empty: 'Không có anh hùng để thay thế',
    label: 'Thay thế',
  },
  revert: {
    desc: 'Đưa anh hùng về trạng thái ban đầu.',
    label: 'Hoàn nguyên',
  },
  select: {
    label: 'Chọn',
    unlockTip: 'Xác nhận mở khóa anh hùng?',
  },
  shard: 'Mảnh',
  skill: {
    label: 'Kỹ năng',
    level: createTemplate('Mở khóa ở cấp {1}'),
    levels: 'Xem trước nâng kỹ năng',
  },
  star: {
    label: 'Sao',
    level: createTemplate('{1} sao'),
    preview: 'Xem trước thăng hạng',
  },
  tier: {
    ascend: 'Thăng hạng',
  },
};
