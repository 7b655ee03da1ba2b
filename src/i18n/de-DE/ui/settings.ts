import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Konto erstellen',
    deleteAccount: 'Konto löschen',
    deleteAccountTips:
      'Gelöschte Konten lassen sich nicht wiederherstellen. Nach einer neuen Anmeldung beginnst du mit einem neuen Charakter.',
    deleteCheckbox: 'Ich habe das verstanden und möchte löschen',
    guestWarning:
      'Du spielst als Gast. Gastkonten gehen leicht verloren und lassen sich nicht wiederherstellen. Erstelle ein Konto oder verknüpfe eine E-Mail.',
    label: 'Konto',
    link: {
      apple: 'Apple-Konto verknüpfen',
      changeEmail: 'E-Mail ändern',
      email: 'E-Mail verknüpfen',
      google: 'Google-Konto verknüpfen',
      rewardDesc: 'Verknüpfe E-Mail, Google oder Apple und bestätige die E-Mail, um Belohnungen abzuholen',
      rewardEmailVerifyTip: 'E-Mail-Konten müssen vor dem Abholen bestätigt sein',
      rewardTitle: 'Verknüpfungsbelohnung',
      unlink: 'Trennen',
      unlinkTip: 'Danach kannst du dich auf diesem Weg nicht mehr an diesem Konto anmelden. Fortfahren?',
      unverified: 'Nicht bestätigt',
      verify: 'Bestätigen',
      verifyTip: 'Wir senden einen Bestätigungscode an deine jetzige E-Mail',
    },
    password: {
      byCurrent: 'Mit jetzigem Passwort ändern',
      byEmail: 'Mit Code per E-Mail ändern',
      change: 'Ändern',
      create: 'Erstellen',
      emailTip: 'Wir senden einen Bestätigungscode an deine verknüpfte E-Mail',
      new: 'Neues Passwort',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Bei automatischer Bewegung nicht für neue Quests anhalten',
  },
  animation: {
    battleScene: 'Effekte der Kampfszene',
    page: {
      auto: 'Automatisch',
      fadeUp: 'Einblenden',
      label: 'Seitenwechsel',
      off: 'Aus',
      slideSideways: 'Seitlich schieben',
    },
    ui: 'Animationen der Oberfläche',
  },
  appUpdate: {
    label: 'Update',
  },
  audio: {
    bgmBattle: 'Kampfmusik',
    bgmGame: 'Spielmusik',
    effectBattle: 'Kampfgeräusche',
    effectGame: 'Spielgeräusche',
    label: 'Ton',
  },
  avatar: {
    dialog: 'Avatar wählen',
    empty: 'Keine Avatare verfügbar',
  },
  copied: 'Kopiert',
  darkMode: 'Dunkler Modus',
  homeBrightness: 'Helligkeit der Stadt',
  player: {
    label: 'Spieler',
  },
  system: {
    label: 'System',
    language: 'Sprache',
    reloadApp: 'App neu starten',
    resetToDefault: 'Auf Standard zurücksetzen',
    sections: {
      game: 'Spieleinstellungen',
      interface: 'Oberfläche',
      theme: 'Farben und Formen',
    },
  },
  uiScale: 'Größe der Oberfläche',
  update: {
    label: 'Update',
  },
  vip: {
    label: 'VIP',
    title: 'Meine VIP-Stufe',
  },
};
