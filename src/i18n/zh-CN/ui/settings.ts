/*
 * Supplies the Simplified Chinese wording of the settings screens, nested by topic: account,
 * animation, audio, system and others. Every leaf is a plain string, so no value is inserted into
 * these sentences. The account group is the deepest, with separate branches for linking sign-in
 * methods and for changing a password.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * Some texts state conditions the player relies on: an email account must be verified before the
 * link reward can be claimed, and an unlinked method can no longer sign in to the account. Reword
 * them together with the behaviour they describe, since nothing here ties the two.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: '创建账号',
    deleteAccount: '删除账号',
    deleteAccountTips: '删除帐号无法恢复，重新注册需创建新角色。',
    deleteCheckbox: '我已知晓上述提示，确认删除',
    guestWarning: '当前以访客身份登录，账号容易丢失且无法找回，请创建账号或绑定邮箱。',
    label: '账号',
    link: {
      apple: '绑定苹果账号',
      changeEmail: '更换邮箱',
      email: '绑定邮箱',
      google: '绑定谷歌账号',
      rewardDesc: '绑定邮箱、谷歌或苹果账号，验证邮箱后可领取奖励',
      rewardEmailVerifyTip: '邮箱账号需先完成验证后才能领取',
      rewardTitle: '绑定奖励',
      unlink: '解绑',
      unlinkTip: '解绑后该登录方式将无法用于登录此账号，确定继续吗？',
      unverified: '未验证',
      verify: '验证',
      verifyTip: '验证码将发送至当前邮箱',
    },
    password: {
      byCurrent: '旧密码修改',
      byEmail: '邮箱验证码修改',
      change: '修改',
      create: '创建',
      emailTip: '验证码将发送至当前绑定的邮箱',
      new: '新密码',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: '自动移动时忽略可接任务',
  },
  animation: {
    battleScene: '战斗场景效果',
    page: {
      auto: '自动',
      fadeUp: '上下淡入',
      label: '页面切换',
      off: '关闭',
      slideSideways: '左右滑动',
    },
    ui: '界面动画',
  },
  appUpdate: {
    label: '更新',
  },
  audio: {
    bgmBattle: '战斗音乐',
    bgmGame: '游戏音乐',
    effectBattle: '战斗音效',
    effectGame: '游戏音效',
    label: '声音设置',
  },
  avatar: {
    dialog: '选择头像',
    empty: '暂无可用头像',
  },
  copied: '复制成功',
  darkMode: '深色模式',
  homeBrightness: '主城亮度',
  player: {
    label: '玩家',
  },
  system: {
    label: '系统',
    language: '语言',
    reloadApp: '重启应用',
    resetToDefault: '恢复默认',
    sections: {
      game: '游戏设置',
      interface: '界面设置',
      theme: '主题定制',
    },
  },
  uiScale: '界面缩放',
  update: {
    label: '更新',
  },
  vip: {
    label: 'VIP',
    title: '我的VIP等级',
  },
};
