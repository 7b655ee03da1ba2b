/*
 * Holds the Polish wording for the settings screens as one nested object of plain strings, with no
 * placeholders to fill. The English module is imported for its type alone, so the import vanishes
 * at compile time and adds no runtime dependency. That type is the contract: a key that English
 * has and this object lacks, or an extra key here, stops compilation. Screens can therefore read
 * the same path in either language.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * Add or rename a key in the English object first, since the annotation takes its shape from
 * there. The animation.page group mixes a heading, label, with the names of the choices auto,
 * fadeUp, off and slideSideways, so code that lists choices from its keys has to leave label out.
 * The appUpdate and update labels read the same in Polish but are separate keys, and both must
 * stay.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'Utwórz konto',
    deleteAccount: 'Usuń konto',
    deleteAccountTips:
      'Usuniętego konta nie można odzyskać. Po ponownej rejestracji trzeba utworzyć nową Postać.',
    deleteCheckbox: 'Rozumiem powyższe i potwierdzam usunięcie',
    guestWarning:
      'Grasz jako gość. Konto gościa łatwo stracić i nie da się go odzyskać. Utwórz konto lub połącz adres e-mail.',
    label: 'Konto',
    link: {
      apple: 'Połącz konto Apple',
      changeEmail: 'Zmień e-mail',
      email: 'Połącz e-mail',
      google: 'Połącz konto Google',
      rewardDesc: 'Połącz e-mail, konto Google lub Apple i zweryfikuj e-mail, aby odebrać nagrody',
      rewardEmailVerifyTip: 'Konta e-mail trzeba zweryfikować przed odebraniem nagród',
      rewardTitle: 'Nagroda za połączenie',
      unlink: 'Odłącz',
      unlinkTip: 'Po odłączeniu nie zalogujesz się już w ten sposób na to konto. Kontynuować?',
      unverified: 'Niezweryfikowany',
      verify: 'Zweryfikuj',
      verifyTip: 'Kod weryfikacyjny zostanie wysłany na twój obecny e-mail',
    },
    password: {
      byCurrent: 'Zmień za pomocą obecnego hasła',
      byEmail: 'Zmień za pomocą kodu z e-maila',
      change: 'Zmień',
      create: 'Utwórz',
      emailTip: 'Kod weryfikacyjny zostanie wysłany na połączony e-mail',
      new: 'Nowe hasło',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Pomijaj dostępne zadania podczas automatycznego marszu',
  },
  animation: {
    battleScene: 'Efekty na scenie walki',
    page: {
      auto: 'Auto',
      fadeUp: 'Wyłanianie',
      label: 'Przejścia stron',
      off: 'Brak',
      slideSideways: 'Przesuwanie',
    },
    ui: 'Animacje interfejsu',
  },
  appUpdate: {
    label: 'Aktualizacja',
  },
  audio: {
    bgmBattle: 'Muzyka walki',
    bgmGame: 'Muzyka gry',
    effectBattle: 'Dźwięki walki',
    effectGame: 'Dźwięki gry',
    label: 'Ustawienia dźwięku',
  },
  avatar: {
    dialog: 'Wybierz awatar',
    empty: 'Brak dostępnych awatarów',
  },
  copied: 'Skopiowano',
  darkMode: 'Tryb ciemny',
  homeBrightness: 'Jasność ekranu głównego',
  player: {
    label: 'Gracz',
  },
  system: {
    label: 'System',
    language: 'Język',
    reloadApp: 'Uruchom ponownie',
    resetToDefault: 'Przywróć domyślne',
    sections: {
      game: 'Ustawienia gry',
      interface: 'Ustawienia interfejsu',
      theme: 'Wygląd motywu',
    },
  },
  uiScale: 'Skala interfejsu',
  update: {
    label: 'Aktualizacja',
  },
  vip: {
    label: 'VIP',
    title: 'Mój poziom VIP',
  },
};
