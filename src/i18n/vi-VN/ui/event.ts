/*
 * Collects the Vietnamese wording for in-game events, from check-in, the levelling fund and the
 * monthly pass to invite rewards and the timed exchange. Texts are nested by event, with a few
 * shared labels at the top level. Entries are fixed strings except the day number and the
 * invite-code length limits, which are templates filled through {1}.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * Rules stand in the sentences as literal numbers, so a changed rule needs a changed text. The
 * fund's 30% bonus applies when the player is more than 10 levels below the top level: with a top
 * level of 100, level 89 qualifies and level 90 doesn't. In the social texts the referrer is the
 * one who invites and the referee the one invited. [feat:campaign] is a reference and stays
 * untranslated.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Nhận hết phần thưởng để có phần thưởng cuối cùng',
  },
  checkIn: {
    day: 'Ngày hiện tại',
  },
  go: 'Đi',
  levelingFund: {
    expBonusTip:
      'Sau khi kích hoạt, EXP người chơi nhận thêm 30% khi cấp của bạn thấp hơn cấp cao nhất trên bảng Chiến dịch và Lực chiến hơn 10 cấp. Cấp cao nhất được cập nhật định kỳ.',
    totalBasic: 'Tổng thưởng cơ bản',
    totalExtra: 'Tổng thưởng thêm',
    totalRewards: 'Tổng phần thưởng',
  },
  monthlyPass: {
    dailyGain: 'Thưởng hàng ngày',
    gain: 'Thưởng nhận ngay',
    helpTip: 'Mỗi lần mua kéo dài thời gian nhận thưởng thêm 30 ngày.',
    remainingDays: 'Số ngày còn lại',
  },
  payDays: {
    days: 'Ngày',
  },
  paySum: {
    amount: 'Tổng chi tiêu',
  },
  remaining: 'Còn lại',
  sevenDayQuest: {
    nthDay: createTemplate('Ngày {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'Mã mời không hợp lệ',
      max: createTemplate('Mã mời không được vượt quá {1} ký tự'),
      min: createTemplate('Mã mời phải có ít nhất {1} ký tự'),
      placeholder: 'Nhập mã mời',
    },
    link: 'Liên kết',
    linked: 'Đã liên kết',
    linkTip:
      'Nhập mã mời và liên kết để nhận thưởng cấp độ (cần đăng nhập Apple hoặc Google; mỗi tài khoản Apple hoặc Google chỉ tham gia một lần).',
    referralEmpty: 'Chưa mời được bạn nào',
    referralList: 'Danh sách đã mời',
    rewardsRefereeTip: 'Tăng cấp để mở phần thưởng ở mỗi mốc',
    rewardsReferrerTip1:
      'Chia sẻ ID dưới đây để bạn bè liên kết. Bạn có thể mời nhiều người (họ phải đăng nhập Apple hoặc Google; mỗi tài khoản Apple hoặc Google chỉ tham gia một lần).',
    rewardsReferrerTip2: 'Khi mỗi người bạn tăng cấp, bạn nhận được rương thưởng của mốc tương ứng.',
    type: {
      referee: 'Thưởng người được mời',
      referrer: 'Thưởng giới thiệu',
    },
  },
  timedExchange: {
    dialog: 'Đổi có thời hạn',
    dropTip: 'Phần thưởng offline [feat:campaign] có thể rơi vật phẩm đổi.',
    inactive: 'Sự kiện đổi này hiện không diễn ra.',
    tips: 'Bạn có thể giữ vật phẩm và đổi ở đợt sự kiện sau',
  },
};
