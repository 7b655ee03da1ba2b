/*
 * Provides the Romanian texts of the settings screen, grouped by section, with the account section
 * nested deepest for linking and password changes. The object only holds strings; the English type
 * fixes its nesting, so moving a text to another group has to start in the English file and be
 * repeated in each language typed by it.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * The account warnings state consequences the player must know before confirming: deletion can't
 * be undone, guest accounts are easily lost, and an unlinked method no longer works for that
 * account. Keep those facts when rewording. `verifyTip` speaks of the current e-mail and
 * `emailTip` of the linked one, so the two aren't interchangeable. `appUpdate.label` and
 * `update.label` read the same but are separate keys.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'Creează cont',
    deleteAccount: 'Șterge contul',
    deleteAccountTips:
      'Conturile șterse nu pot fi recuperate. La o nouă înregistrare va trebui să creezi alt personaj.',
    deleteCheckbox: 'Am înțeles și confirm ștergerea',
    guestWarning:
      'Joci ca oaspete. Conturile de oaspete se pierd ușor și nu pot fi recuperate. Creează un cont sau asociază un e-mail.',
    label: 'Cont',
    link: {
      apple: 'Asociază contul Apple',
      changeEmail: 'Schimbă e-mailul',
      email: 'Asociază e-mailul',
      google: 'Asociază contul Google',
      rewardDesc:
        'Asociază un e-mail, un cont Google sau Apple și verifică e-mailul pentru a revendica recompense',
      rewardEmailVerifyTip: 'Conturile cu e-mail trebuie verificate înainte de revendicare',
      rewardTitle: 'Recompensă de asociere',
      unlink: 'Disociază',
      unlinkTip: 'După disociere, această metodă nu va mai putea fi folosită pentru acest cont. Continui?',
      unverified: 'Neverificat',
      verify: 'Verifică',
      verifyTip: 'Un cod de verificare va fi trimis la e-mailul actual',
    },
    password: {
      byCurrent: 'Schimbă cu parola actuală',
      byEmail: 'Schimbă cu un cod prin e-mail',
      change: 'Schimbă',
      create: 'Creează',
      emailTip: 'Un cod de verificare va fi trimis la e-mailul asociat',
      new: 'Parolă nouă',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Ignoră misiunile disponibile în deplasarea automată',
  },
  animation: {
    battleScene: 'Efecte scenă de luptă',
    page: {
      auto: 'Auto',
      fadeUp: 'Apariție',
      label: 'Tranziție între pagini',
      off: 'Oprit',
      slideSideways: 'Glisare',
    },
    ui: 'Animații interfață',
  },
  appUpdate: {
    label: 'Actualizare',
  },
  audio: {
    bgmBattle: 'Muzică de luptă',
    bgmGame: 'Muzică de joc',
    effectBattle: 'Efecte sonore de luptă',
    effectGame: 'Efecte sonore de joc',
    label: 'Sunet',
  },
  avatar: {
    dialog: 'Alege avatarul',
    empty: 'Niciun avatar disponibil',
  },
  copied: 'Copiat',
  darkMode: 'Mod întunecat',
  homeBrightness: 'Luminozitatea orașului',
  player: {
    label: 'Jucător',
  },
  system: {
    label: 'Sistem',
    language: 'Limbă',
    reloadApp: 'Repornește aplicația',
    resetToDefault: 'Valori implicite',
    sections: {
      game: 'Joc',
      interface: 'Interfață',
      theme: 'Personalizează tema',
    },
  },
  uiScale: 'Mărimea interfeței',
  update: {
    label: 'Actualizare',
  },
  vip: {
    label: 'VIP',
    title: 'Nivelul meu VIP',
  },
};
