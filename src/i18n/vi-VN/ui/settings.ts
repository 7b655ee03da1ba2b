/*
 * Supplies the Vietnamese wording for the settings screens, covering the account, its sign-in
 * links and password, animation, sound, theme, language and VIP. The texts are fixed strings
 * without placeholders, nested by section, which is why createTemplate isn't imported here.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * Account texts spell out consequences before the player acts: deletion can't be undone, and
 * unlinking ends that sign-in method for the account. password offers two routes, by current
 * password or by emailed code, and emailTip belongs to the second. link.rewardDesc and
 * link.rewardEmailVerifyTip both make a verified email a condition of the reward, so a change to
 * that rule touches both. new is a reserved word but valid as a property name.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'Tạo tài khoản',
    deleteAccount: 'Xóa tài khoản',
    deleteAccountTips: 'Tài khoản đã xóa không thể khôi phục. Đăng ký lại phải tạo Nhân vật mới.',
    deleteCheckbox: 'Tôi đã hiểu và xác nhận xóa',
    guestWarning:
      'Bạn đang đăng nhập với tư cách khách. Tài khoản khách dễ mất và không thể khôi phục. Hãy tạo tài khoản hoặc liên kết email.',
    label: 'Tài khoản',
    link: {
      apple: 'Liên kết tài khoản Apple',
      changeEmail: 'Đổi email',
      email: 'Liên kết email',
      google: 'Liên kết tài khoản Google',
      rewardDesc: 'Liên kết email, tài khoản Google hoặc Apple và xác minh email để nhận thưởng',
      rewardEmailVerifyTip: 'Phải xác minh email trước khi nhận thưởng',
      rewardTitle: 'Thưởng liên kết',
      unlink: 'Hủy liên kết',
      unlinkTip: 'Sau khi hủy liên kết, cách đăng nhập này không dùng được cho tài khoản này nữa. Tiếp tục?',
      unverified: 'Chưa xác minh',
      verify: 'Xác minh',
      verifyTip: 'Mã xác minh sẽ được gửi đến email hiện tại của bạn',
    },
    password: {
      byCurrent: 'Đổi bằng mật khẩu hiện tại',
      byEmail: 'Đổi bằng mã email',
      change: 'Đổi',
      create: 'Tạo',
      emailTip: 'Mã xác minh sẽ được gửi đến email đã liên kết của bạn',
      new: 'Mật khẩu mới',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Bỏ qua nhiệm vụ mới khi tự di chuyển',
  },
  animation: {
    battleScene: 'Hiệu ứng cảnh trận đấu',
    page: {
      auto: 'Tự động',
      fadeUp: 'Hiện dần lên',
      label: 'Chuyển trang',
      off: 'Tắt',
      slideSideways: 'Trượt ngang',
    },
    ui: 'Hiệu ứng giao diện',
  },
  appUpdate: {
    label: 'Cập nhật',
  },
  audio: {
    bgmBattle: 'Nhạc trận đấu',
    bgmGame: 'Nhạc game',
    effectBattle: 'Âm thanh trận đấu',
    effectGame: 'Âm thanh game',
    label: 'Cài đặt âm thanh',
  },
  avatar: {
    dialog: 'Chọn ảnh đại diện',
    empty: 'Không có ảnh đại diện',
  },
  copied: 'Đã sao chép',
  darkMode: 'Chế độ tối',
  homeBrightness: 'Độ sáng trang chủ',
  player: {
    label: 'Người chơi',
  },
  system: {
    label: 'Hệ thống',
    language: 'Ngôn ngữ',
    reloadApp: 'Khởi động lại',
    resetToDefault: 'Về mặc định',
    sections: {
      game: 'Cài đặt game',
      interface: 'Cài đặt giao diện',
      theme: 'Tùy chỉnh chủ đề',
    },
  },
  uiScale: 'Cỡ giao diện',
  update: {
    label: 'Cập nhật',
  },
  vip: {
    label: 'VIP',
    title: 'Cấp VIP của tôi',
  },
};
