/*
 * Carries the German texts of the battle pass, including its help and the conditions for a reset.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The limits in resetTips are fixed text, not arguments: 29 days left with 800 points qualifies,
 * 30 days or 799 points does not.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Täglich',
  helpTips: [
    'Erfülle Quests, sammle Battle-Pass-Punkte und schalte Belohnungen frei.',
    'Aktiviere die Premium-Spur für zusätzliche Belohnungen auf jeder Stufe.',
    'Gegen Ende der Saison kannst du den Pass zurücksetzen, wenn die Bedingungen erfüllt sind.',
  ],
  loginToday: 'Heute angemeldet',
  point: 'Battle-Pass-Punkte',
  resetTips: [
    'Hole zuerst alle verfügbaren Belohnungen ab.',
    'Zurücksetzen kannst du nur, wenn weniger als 30 Tage bleiben und du mindestens 800 Punkte hast.',
    'Beim Zurücksetzen verfallen alle Punkte, und die zusätzlichen Belohnungen müssen neu aktiviert werden.',
  ],
  seasonalQuest: 'Saison',
  weeklyQuest: 'Wöchentlich',
};
