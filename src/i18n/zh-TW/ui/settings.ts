/*
 * Texts for the settings screen, from account and password to sound, animation and theme. Labels
 * are grouped by section, and both appUpdate and update read 更新, so their place on screen has to
 * tell them apart.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * Several prompts guard steps that cost the player access: deletion cannot be undone, and an
 * unlinked method no longer logs in to the account. An email account must be verified before its
 * binding reward can be claimed. Passwords can be changed with the old one or with an emailed
 * code, hence byCurrent and byEmail.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: '建立帳號',
    deleteAccount: '刪除帳號',
    deleteAccountTips: '刪除帳號無法恢復，重新註冊需建立新角色。',
    deleteCheckbox: '我已知曉上述提示，確認刪除',
    guestWarning: '當前以訪客身份登入，帳號容易丟失且無法找回，請建立帳號或綁定電子郵件。',
    label: '帳號',
    link: {
      apple: '綁定Apple帳號',
      changeEmail: '更換電子郵件',
      email: '綁定電子郵件',
      google: '綁定Google帳號',
      rewardDesc: '綁定電子郵件、Google或Apple帳號，驗證電子郵件後可領取獎勵',
      rewardEmailVerifyTip: '電子郵件帳號需先完成驗證後才能領取',
      rewardTitle: '綁定獎勵',
      unlink: '解綁',
      unlinkTip: '解綁後該登入方式將無法用於登入此帳號，確定繼續嗎？',
      unverified: '未驗證',
      verify: '驗證',
      verifyTip: '驗證碼將發送至當前電子郵件',
    },
    password: {
      byCurrent: '舊密碼修改',
      byEmail: '電子郵件驗證碼修改',
      change: '修改',
      create: '建立',
      emailTip: '驗證碼將發送至當前綁定的電子郵件',
      new: '新密碼',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: '自動移動時忽略可接任務',
  },
  animation: {
    battleScene: '戰鬥場景效果',
    page: {
      auto: '自動',
      fadeUp: '上下淡入',
      label: '頁面切換',
      off: '關閉',
      slideSideways: '左右滑動',
    },
    ui: '介面動畫',
  },
  appUpdate: {
    label: '更新',
  },
  audio: {
    bgmBattle: '戰鬥音樂',
    bgmGame: '遊戲音樂',
    effectBattle: '戰鬥音效',
    effectGame: '遊戲音效',
    label: '聲音設定',
  },
  avatar: {
    dialog: '選擇頭像',
    empty: '暫無可用頭像',
  },
  copied: '複製成功',
  darkMode: '深色模式',
  homeBrightness: '主城亮度',
  player: {
    label: '玩家',
  },
  system: {
    label: '系統',
    language: '語言',
    reloadApp: '重啟應用',
    resetToDefault: '恢復預設',
    sections: {
      game: '遊戲設定',
      interface: '介面設定',
      theme: '主題定製',
    },
  },
  uiScale: '介面縮放',
  update: {
    label: '更新',
  },
  vip: {
    label: '會員',
    title: '我的會員等級',
  },
};
