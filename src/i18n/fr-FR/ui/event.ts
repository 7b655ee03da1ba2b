import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Réclamez toutes les récompenses pour obtenir la dernière',
  },
  checkIn: {
    day: 'Jour actuel',
  },
  go: 'Aller',
  levelingFund: {
    expBonusTip:
      "Après l'activation, vous gagnez 30 % d'EXP en plus tant que votre niveau est inférieur de plus de 10 au plus haut des classements Campagne et Puissance. Ce niveau est mis à jour régulièrement.",
    totalBasic: 'Total des récompenses de base',
    totalExtra: 'Total des récompenses supplémentaires',
    totalRewards: 'Total des récompenses',
  },
  monthlyPass: {
    dailyGain: 'Récompense du jour',
    gain: 'Récompense immédiate',
    helpTip: 'Chaque achat prolonge les récompenses de 30 jours.',
    remainingDays: 'Jours restants',
  },
  payDays: {
    days: 'Jours',
  },
  paySum: {
    amount: 'Total dépensé',
  },
  remaining: 'Restant',
  sevenDayQuest: {
    nthDay: createTemplate('Jour {1}'),
  },
  social: {
    discord: 'Cadeau Discord',
    discordTip: 'Rejoignez notre serveur Discord et réclamez votre récompense !',
    inviteCode: {
      invalid: "Code d'invitation invalide",
      max: createTemplate("Le code d'invitation ne peut pas dépasser {1} caractères"),
      min: createTemplate("Le code d'invitation doit contenir au moins {1} caractères"),
      placeholder: "Entrer un code d'invitation",
    },
    link: 'Lier',
    linked: 'Lié',
    linkTip:
      "Entrez un code d'invitation pour obtenir des récompenses de niveau (connexion Apple ou Google requise ; chaque compte Apple ou Google ne participe qu'une fois).",
    referralEmpty: "Pas encore d'amis invités",
    referralList: 'Amis invités',
    rewardsRefereeTip: 'Montez de niveau pour débloquer les récompenses de chaque palier',
    rewardsReferrerTip1:
      "Partagez l'ID ci-dessous avec vos amis. Vous pouvez en inviter plusieurs (avec une connexion Apple ou Google ; chaque compte Apple ou Google ne participe qu'une fois).",
    rewardsReferrerTip2: 'Quand un ami monte de niveau, vous pouvez réclamer le coffre du palier atteint.',
    type: {
      referee: "Récompense d'invité",
      referrer: 'Récompense de parrain',
    },
  },
  timedExchange: {
    dialog: 'Échange à durée limitée',
    dropTip: "Les récompenses hors ligne de la [feat:campaign] peuvent donner des objets d'échange.",
    inactive: "Cet échange n'est pas actif en ce moment.",
    tips: 'Vous pouvez garder les objets et les échanger au prochain événement',
  },
};
