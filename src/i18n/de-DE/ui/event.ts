import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Hole alle Belohnungen ab, um die letzte zu erhalten',
  },
  checkIn: {
    day: 'Aktueller Tag',
  },
  go: 'Los',
  levelingFund: {
    expBonusTip:
      'Nach der Aktivierung erhältst du 30 % mehr EP, solange deine Stufe mehr als 10 unter der höchsten in den Ranglisten für Kampagne und Kampfkraft liegt. Die höchste Stufe wird regelmäßig aktualisiert.',
    totalBasic: 'Basis-Belohnungen gesamt',
    totalExtra: 'Zusätzliche Belohnungen gesamt',
    totalRewards: 'Belohnungen insgesamt',
  },
  monthlyPass: {
    dailyGain: 'Tägliche Belohnung',
    gain: 'Sofortbelohnung',
    helpTip: 'Jeder Kauf verlängert die Belohnungen um 30 Tage.',
    remainingDays: 'Verbleibende Tage',
  },
  payDays: {
    days: 'Tage',
  },
  paySum: {
    amount: 'Insgesamt ausgegeben',
  },
  remaining: 'Verbleibend',
  sevenDayQuest: {
    nthDay: createTemplate('Tag {1}'),
  },
  social: {
    discord: 'Discord-Belohnung',
    discordTip: 'Komm auf unseren Discord-Server und hole deine Belohnung ab!',
    inviteCode: {
      invalid: 'Ungültiger Einladungscode',
      max: createTemplate('Einladungscode darf höchstens {1} Zeichen haben'),
      min: createTemplate('Einladungscode muss mindestens {1} Zeichen haben'),
      placeholder: 'Einladungscode eingeben',
    },
    link: 'Verknüpfen',
    linked: 'Verknüpft',
    linkTip:
      'Gib einen Einladungscode ein und verknüpfe dich, um Stufenbelohnungen zu erhalten (nur mit Apple- oder Google-Anmeldung; jedes Apple- oder Google-Konto kann einmal teilnehmen).',
    referralEmpty: 'Noch keine eingeladenen Freunde',
    referralList: 'Eingeladene Freunde',
    rewardsRefereeTip: 'Steige auf, um die Belohnungen jeder Stufe freizuschalten',
    rewardsReferrerTip1:
      'Gib die ID unten an Freunde weiter, damit sie sich verknüpfen. Du kannst mehrere einladen (nur mit Apple- oder Google-Anmeldung; jedes Apple- oder Google-Konto kann einmal teilnehmen).',
    rewardsReferrerTip2: 'Steigt ein Freund auf, kannst du die Truhe der jeweiligen Stufe abholen.',
    type: {
      referee: 'Belohnung für Eingeladene',
      referrer: 'Belohnung fürs Einladen',
    },
  },
  timedExchange: {
    dialog: 'Tausch auf Zeit',
    dropTip: 'Offline-Belohnungen der [feat:campaign] können Tauschgegenstände enthalten.',
    inactive: 'Dieser Tausch ist gerade nicht aktiv.',
    tips: 'Du kannst die Gegenstände behalten und in der nächsten Runde eintauschen',
  },
};
