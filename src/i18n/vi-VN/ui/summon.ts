/*
 * Holds the Vietnamese text for normal, seer, diamond and themed summons, and for voting on the
 * next theme.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

/**
 * button distinguishes two cases: a {1} of 1 shows ×1, and any other value shows ×10, so 5 would
 * also read ×10. Points in the themed help add up per summon: one diamond, ten premium and two
 * seer summons give 30 + 10 + 4 = 44. diamondSummonTip repeats the 30, so keep the two in step.
 */
export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Triệu hồi ×1} other {Triệu hồi ×10}}'),
  diamondSummon: 'Triệu hồi Kim cương',
  diamondSummonTip: 'Triệu hồi một anh hùng 5 sao và nhận 30 điểm?',
  free: 'Miễn phí',
  helpTips: [
    'Triệu hồi cơ bản miễn phí mỗi 8 giờ, Triệu hồi cao cấp mỗi ngày một lần.',
    'Mỗi lần triệu hồi còn nhận Mảnh triệu hồi. Gom đủ để gọi một anh hùng 5 sao.',
  ],
  normal: 'Triệu hồi',
  point: {
    diamond: 'Triệu hồi Kim cương',
    premium: 'Triệu hồi cao cấp',
    seer: 'Triệu hồi Tiên tri',
    total: 'Điểm',
  },
  seer: 'Tiên tri',
  seerHelpTips: [
    'Triệu hồi Tiên tri gọi anh hùng của phe bạn chọn.',
    'Dùng Di vật Tiên tri để đổi anh hùng ở Cửa hàng Triệu hồi.',
  ],
  skip: 'Bỏ qua',
  themed: 'Chủ đề',
  themedClaimTips: 'Khi bạn đã nhận thưởng, điểm sẽ bị xóa lúc đếm ngược kết thúc.',
  themedHelpTips: [
    'Mỗi lần Triệu hồi Kim cương nhận một anh hùng 5 sao và 30 điểm.',
    'Mỗi lần Triệu hồi cao cấp nhận 1 điểm.',
    'Mỗi lần Triệu hồi Tiên tri nhận 2 điểm.',
    'Giá đổi anh hùng giống ở Cửa hàng Triệu hồi.',
    'Anh hùng Ánh sáng và Bóng tối chỉ đổi được cho nhau, các phe còn lại cũng vậy.',
  ],
  vote: 'Bỏ phiếu',
  voteHelpTips: [
    'Mỗi ngày bạn có một phiếu miễn phí.',
    'Phiếu trả bằng Kim cương tính là 10.',
    'Anh hùng nhiều phiếu nhất sẽ là chủ đề tiếp theo.',
  ],
  votes: 'Phiếu',
};
