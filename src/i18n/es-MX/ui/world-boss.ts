import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Recompensas de batalla',
  challenge: 'Desafiar',
  challengeTimes: 'Intentos de desafío',
  damages: 'Ranking de daño',
  detailHint: 'Toca para ver los detalles',
  helpTips: [
    'Los jefes mundiales aparecen a horas fijas. Desafíalos antes de que escapen.',
    'Solo se guardan los últimos 10 registros; reclama tus recompensas a tiempo.',
    'Vencer a un jefe mundial da por un tiempo más recompensas en la campaña.',
  ],
  history: 'Registros recientes',
  historyEmpty: 'No hay registros recientes',
  historyHint: 'Solo se guardan los últimos 10 jefes mundiales. Reclama tus recompensas a tiempo.',
  idleBonus: 'Bendición por derrota',
  idleBonusActive: createTemplate('+{1} de {2} en campaña'),
  idleBonusClaimHint:
    'Cuenta la bendición que tengas al reclamar las recompensas de campaña. Si el jefe escapa, no hay bendición.',
  idleBonusDesc: createTemplate('Derrotar a este jefe mundial otorga +{1} de {2} en la campaña durante {3}.'),
  killGain: 'Recompensa por derrotar',
  killNotice: createTemplate('El Señor Mundial ha sido derrotado por {1}'),
  myDamage: 'Mi daño',
  notParticipated: 'Ausente',
  outcomeEscaped: 'Escapó',
  outcomeKilled: 'Derrotado',
  rankGainPct: createTemplate('Recompensas {1}'),
  skipBattle: 'Saltar batalla',
};
