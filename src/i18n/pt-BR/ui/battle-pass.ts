/*
 * Provides the Portuguese texts of the battle pass, including its quest groups and reset rules.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The limits in resetTips, under 30 days left and at least 800 points, are written out as text, so
 * a changed rule needs an edit here.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Diárias',
  helpTips: [
    'Conclua missões para ganhar pontos do Passe de Batalha e desbloquear recompensas.',
    'Ative a trilha premium para receber recompensas extras em cada nível.',
    'Perto do fim da temporada, você pode redefinir o passe se cumprir as condições.',
  ],
  loginToday: 'Login de hoje',
  point: 'Pontos do Passe de Batalha',
  resetTips: [
    'Resgate primeiro todas as recompensas disponíveis.',
    'Só é possível redefinir quando faltam menos de 30 dias e você tem ao menos 800 pontos.',
    'Redefinir zera todos os pontos e exige reativar as recompensas extras.',
  ],
  seasonalQuest: 'Sazonais',
  weeklyQuest: 'Semanais',
};
