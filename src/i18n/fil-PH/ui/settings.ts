import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Gumawa ng Account',
    deleteAccount: 'Burahin ang Account',
    deleteAccountTips:
      'Hindi na mababawi ang binurang account. Kailangang gumawa ng bagong Karakter kapag muling nagrehistro.',
    deleteCheckbox: 'Naiintindihan ko ito at kinukumpirma ang pagbura',
    guestWarning:
      'Naka-login ka bilang bisita. Madaling mawala at hindi na mababawi ang guest account. Gumawa ng account o mag-link ng email.',
    label: 'Account',
    link: {
      apple: 'I-link ang Apple Account',
      changeEmail: 'Palitan ang Email',
      email: 'I-link ang Email',
      google: 'I-link ang Google Account',
      rewardDesc:
        'Mag-link ng email, Google, o Apple account at i-verify ang email para makuha ang mga reward',
      rewardEmailVerifyTip: 'Kailangang ma-verify ang email account bago kunin ang mga reward',
      rewardTitle: 'Reward sa Pag-link',
      unlink: 'I-unlink',
      unlinkTip:
        'Pagka-unlink, hindi na magagamit ang paraang ito ng pag-login para sa account na ito. Magpatuloy?',
      unverified: 'Hindi pa Verified',
      verify: 'I-verify',
      verifyTip: 'Magpapadala ng verification code sa kasalukuyan mong email',
    },
    password: {
      byCurrent: 'Palitan gamit ang Kasalukuyang Password',
      byEmail: 'Palitan gamit ang Email Code',
      change: 'Palitan',
      create: 'Gumawa',
      emailTip: 'Magpapadala ng verification code sa naka-link mong email',
      new: 'Bagong Password',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Huwag pansinin ang mga bagong quest habang naka-auto-move',
  },
  animation: {
    battleScene: 'Effects ng Laban',
    page: {
      auto: 'Auto',
      fadeUp: 'Fade Pataas',
      label: 'Paglipat ng Page',
      off: 'Naka-off',
      slideSideways: 'Slide Pagilid',
    },
    ui: 'Animasyon ng UI',
  },
  appUpdate: {
    label: 'Mga Update',
  },
  audio: {
    bgmBattle: 'Musika sa Laban',
    bgmGame: 'Musika ng Laro',
    effectBattle: 'Tunog sa Laban',
    effectGame: 'Tunog ng Laro',
    label: 'Settings ng Audio',
  },
  avatar: {
    dialog: 'Pumili ng Avatar',
    empty: 'Walang avatar',
  },
  copied: 'Nakopya na',
  darkMode: 'Dark Mode',
  homeBrightness: 'Liwanag ng Home',
  player: {
    label: 'Manlalaro',
  },
  system: {
    label: 'System',
    language: 'Wika',
    reloadApp: 'I-restart ang App',
    resetToDefault: 'Ibalik sa Default',
    sections: {
      game: 'Settings ng Laro',
      interface: 'Settings ng Interface',
      theme: 'Pag-customize ng Tema',
    },
  },
  uiScale: 'Laki ng UI',
  update: {
    label: 'I-update',
  },
  vip: {
    label: 'VIP',
    title: 'VIP Level Ko',
  },
};
