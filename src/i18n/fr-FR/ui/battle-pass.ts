import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Quotidien',
  helpTips: [
    'Accomplissez des quêtes pour gagner des points de Passe et débloquer des récompenses.',
    "Activez la voie premium pour d'autres récompenses à chaque palier.",
    'Vers la fin de la saison, vous pouvez réinitialiser le Passe si les conditions sont remplies.',
  ],
  loginToday: "Connexion aujourd'hui",
  point: 'Points de passe de combat',
  resetTips: [
    "Réclamez d'abord toutes les récompenses disponibles.",
    "La réinitialisation n'est possible que s'il reste moins de 30 jours et que vous avez au moins 800 points.",
    'La réinitialisation efface tous les points, et les récompenses supplémentaires devront être réactivées.',
  ],
  seasonalQuest: 'Saisonnier',
  weeklyQuest: 'Hebdo',
};
