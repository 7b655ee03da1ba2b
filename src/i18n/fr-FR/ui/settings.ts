import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Créer un compte',
    deleteAccount: 'Supprimer le compte',
    deleteAccountTips:
      'Un compte supprimé ne peut pas être récupéré. Après une nouvelle inscription, vous devrez créer un nouveau personnage.',
    deleteCheckbox: "J'ai compris et je confirme la suppression",
    guestWarning:
      'Vous jouez en invité. Un compte invité se perd facilement et ne peut pas être récupéré. Créez un compte ou liez un e-mail.',
    label: 'Compte',
    link: {
      apple: 'Lier un compte Apple',
      changeEmail: "Changer d'e-mail",
      email: 'Lier un e-mail',
      google: 'Lier un compte Google',
      rewardDesc: 'Liez un e-mail, Google ou Apple et vérifiez votre e-mail pour réclamer des récompenses',
      rewardEmailVerifyTip: "L'e-mail doit être vérifié avant de réclamer les récompenses",
      rewardTitle: 'Récompense de liaison',
      unlink: 'Dissocier',
      unlinkTip: 'Ensuite, vous ne pourrez plus vous connecter à ce compte de cette façon. Continuer ?',
      unverified: 'Non vérifié',
      verify: 'Vérifier',
      verifyTip: 'Un code de vérification sera envoyé à votre e-mail actuel',
    },
    password: {
      byCurrent: 'Changer avec le mot de passe actuel',
      byEmail: 'Changer avec un code par e-mail',
      change: 'Changer',
      create: 'Créer',
      emailTip: "Un code de vérification sera envoyé à l'e-mail lié",
      new: 'Nouveau mot de passe',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: "Ne pas s'arrêter pour les nouvelles quêtes en déplacement automatique",
  },
  animation: {
    battleScene: 'Effets de la scène de combat',
    page: {
      auto: 'Automatique',
      fadeUp: 'Fondu',
      label: 'Changement de page',
      off: 'Aucun',
      slideSideways: 'Glissement',
    },
    ui: "Animations de l'interface",
  },
  appUpdate: {
    label: 'Mise à jour',
  },
  audio: {
    bgmBattle: 'Musique de combat',
    bgmGame: 'Musique du jeu',
    effectBattle: 'Sons de combat',
    effectGame: 'Sons du jeu',
    label: 'Son',
  },
  avatar: {
    dialog: 'Choisir un avatar',
    empty: 'Aucun avatar disponible',
  },
  copied: 'Copié',
  darkMode: 'Mode sombre',
  homeBrightness: 'Luminosité de la ville',
  player: {
    label: 'Joueur',
  },
  system: {
    label: 'Système',
    language: 'Langue',
    reloadApp: "Redémarrer l'application",
    resetToDefault: 'Valeurs par défaut',
    sections: {
      game: 'Réglages du jeu',
      interface: 'Interface',
      theme: 'Couleurs et formes',
    },
  },
  uiScale: "Taille de l'interface",
  update: {
    label: 'Mise à jour',
  },
  vip: {
    label: 'VIP',
    title: 'Mon niveau VIP',
  },
};
