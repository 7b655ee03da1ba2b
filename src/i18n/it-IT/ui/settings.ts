import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Crea account',
    deleteAccount: 'Elimina account',
    deleteAccountTips:
      'Gli account eliminati non si recuperano. Per registrarti di nuovo dovrai creare un nuovo personaggio.',
    deleteCheckbox: "Ho capito e confermo l'eliminazione",
    guestWarning:
      "Hai effettuato l'accesso come ospite. Gli account ospite si perdono facilmente e non si recuperano. Crea un account o collega un'email.",
    label: 'Account',
    link: {
      apple: 'Collega account Apple',
      changeEmail: 'Cambia email',
      email: 'Collega email',
      google: 'Collega account Google',
      rewardDesc: "Collega un'email, un account Google o Apple e verifica l'email per riscattare ricompense",
      rewardEmailVerifyTip: 'Gli account email vanno verificati prima di riscattare ricompense',
      rewardTitle: 'Ricompensa collegamento',
      unlink: 'Scollega',
      unlinkTip:
        'Dopo lo scollegamento, questo metodo di accesso non varrà più per questo account. Continuare?',
      unverified: 'Non verificata',
      verify: 'Verifica',
      verifyTip: 'Un codice di verifica sarà inviato alla tua email attuale',
    },
    password: {
      byCurrent: 'Cambia con la password attuale',
      byEmail: 'Cambia con codice via email',
      change: 'Cambia',
      create: 'Crea',
      emailTip: 'Un codice di verifica sarà inviato alla tua email collegata',
      new: 'Nuova password',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Ignora le missioni disponibili durante lo spostamento automatico',
  },
  animation: {
    battleScene: 'Effetti scena battaglia',
    page: {
      auto: 'Auto',
      fadeUp: 'Dissolvenza',
      label: 'Cambio pagina',
      off: 'No',
      slideSideways: 'Scorrimento',
    },
    ui: 'Animazioni interfaccia',
  },
  appUpdate: {
    label: 'Aggiorna',
  },
  audio: {
    bgmBattle: 'Musica di battaglia',
    bgmGame: 'Musica di gioco',
    effectBattle: 'Effetti sonori di battaglia',
    effectGame: 'Effetti sonori di gioco',
    label: 'Audio',
  },
  avatar: {
    dialog: 'Scegli avatar',
    empty: 'Nessun avatar disponibile',
  },
  copied: 'Copiato',
  darkMode: 'Modalità scura',
  homeBrightness: 'Luminosità città',
  player: {
    label: 'Giocatore',
  },
  system: {
    label: 'Sistema',
    language: 'Lingua',
    reloadApp: 'Riavvia app',
    resetToDefault: 'Ripristina predefiniti',
    sections: {
      game: 'Gioco',
      interface: 'Interfaccia',
      theme: 'Personalizza tema',
    },
  },
  uiScale: 'Scala interfaccia',
  update: {
    label: 'Aggiorna',
  },
  vip: {
    label: 'VIP',
    title: 'Il mio livello VIP',
  },
};
