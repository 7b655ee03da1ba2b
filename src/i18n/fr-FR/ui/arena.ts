/*
 * Holds the French texts of the arena screens, all fixed strings or lists of tips with no values
 * to fill in.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * hubHelpTips explains the choice between the two modes and what they share, while helpTips covers
 * the rules; a rule change may touch both.
 */
export const arena: typeof english.arena = {
  attack: 'Attaquer',
  buyTickets: 'Acheter tickets',
  dailyRewards: 'Quotidien',
  defend: 'Défendre',
  freeTimes: 'Gratuit',
  helpTips: [
    'Définissez une composition de défense avant de rejoindre la saison.',
    "Les attaques gagnées rapportent des points et des récompenses ; les classements du jour et de la saison en donnent d'autres.",
    "Vous avez quelques défis gratuits par jour ; d'autres s'achètent avec des diamants.",
  ],
  hubHelpTips: [
    "Choisissez l'Arène libre pour combattre seul ou l'Arène d'équipe pour combattre à trois.",
    "Les deux modes partagent la saison, les tickets de défi et la Boutique d'arène.",
  ],
  replays: 'Replays',
  resultTitle: 'Résultat',
  score: 'Points',
  seasonRewards: 'Saison',
  skipBattle: 'Passer le combat',
  soloName: 'Arène libre',
};
