/**
 * Holds the wording of the settings screens as plain strings nested by area, with no placeholders
 * to fill. Password texts describe two routes, one proving the current password and one using a
 * code sent to the linked email. Deletion has a warning and a separate checkbox text, because the
 * loss is permanent and the player confirms it explicitly. Linking rewards depend on a verified
 * email, which rewardDesc and rewardEmailVerifyTip both state, so a change to that condition
 * touches both. appUpdate.label and update.label read the same but are separate paths, so editing
 * one leaves the other as it was.
 */
export const settings = {
  account: {
    createAccount: 'Create Account',
    deleteAccount: 'Delete Account',
    deleteAccountTips:
      'Deleted accounts cannot be recovered. Re-registering requires creating a new Character.',
    deleteCheckbox: 'I understand the above and confirm deletion',
    guestWarning:
      'You are logged in as a guest. Guest accounts are easily lost and cannot be recovered. Please create an account or link an email.',
    label: 'Account',
    link: {
      apple: 'Link Apple Account',
      changeEmail: 'Change Email',
      email: 'Link Email',
      google: 'Link Google Account',
      rewardDesc: 'Link email, Google, or Apple account and verify email to claim rewards',
      rewardEmailVerifyTip: 'Email accounts must be verified before claiming rewards',
      rewardTitle: 'Link Reward',
      unlink: 'Unlink',
      unlinkTip: 'After unlinking, this login method can no longer be used for this account. Continue?',
      unverified: 'Unverified',
      verify: 'Verify',
      verifyTip: 'A verification code will be sent to your current email',
    },
    password: {
      byCurrent: 'Change with Current Password',
      byEmail: 'Change with Email Code',
      change: 'Change',
      create: 'Create',
      emailTip: 'A verification code will be sent to your linked email',
      new: 'New Password',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Ignore available quests during auto-move',
  },
  animation: {
    battleScene: 'Battle Scene Effects',
    page: {
      auto: 'Auto',
      fadeUp: 'Fade Up',
      label: 'Page Transition',
      off: 'Off',
      slideSideways: 'Slide Sideways',
    },
    ui: 'UI Animation',
  },
  appUpdate: {
    label: 'Update',
  },
  audio: {
    bgmBattle: 'Battle Music',
    bgmGame: 'Game Music',
    effectBattle: 'Battle Sound Effects',
    effectGame: 'Game Sound Effects',
    label: 'Audio Settings',
  },
  avatar: {
    dialog: 'Select Avatar',
    empty: 'No avatars available',
  },
  copied: 'Copied successfully',
  darkMode: 'Dark Mode',
  homeBrightness: 'Home Brightness',
  player: {
    label: 'Player',
  },
  system: {
    label: 'System',
    language: 'Language',
    reloadApp: 'Restart App',
    resetToDefault: 'Reset to Default',
    sections: {
      game: 'Game Settings',
      interface: 'Interface Settings',
      theme: 'Theme Customization',
    },
  },
  uiScale: 'UI Scale',
  update: {
    label: 'Update',
  },
  vip: {
    label: 'VIP',
    title: 'My VIP Level',
  },
};
