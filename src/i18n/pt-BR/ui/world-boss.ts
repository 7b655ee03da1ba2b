/*
 * Brazilian Portuguese text for the world boss screen, mixing fixed strings with templates whose
 * numbered slots are filled when the text is shown. The English table supplies only the type that
 * this one must match.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * Slot numbers name arguments, not places in the sentence, so a translation may reorder them but
 * must keep their meaning. In idleBonusDesc, {1} is the size of the bonus, {2} what it raises and
 * {3} how long it lasts. The limit of 10 records is written out in both helpTips and historyHint,
 * so change the two together.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Recompensa de batalha',
  challenge: 'Desafiar',
  challengeTimes: 'Tentativas de desafio',
  damages: 'Ranking de dano',
  detailHint: 'Toque para ver detalhes',
  helpTips: [
    'Os chefes mundiais aparecem em horários marcados. Desafie-os antes que fujam.',
    'Só os 10 últimos registros são guardados; resgate as recompensas a tempo.',
    'Derrotar um chefe mundial dá um bônus temporário às recompensas passivas da campanha.',
  ],
  history: 'Registros recentes',
  historyEmpty: 'Nenhum registro recente',
  historyHint: 'Só os 10 últimos registros de chefes mundiais são guardados. Resgate as recompensas a tempo.',
  idleBonus: 'Bênção de derrota',
  idleBonusActive: createTemplate('+{1} de {2} na campanha'),
  idleBonusClaimHint:
    'Vale conforme a bênção ativa quando você resgata recompensas passivas. Se o chefe fugir, não há bênção.',
  idleBonusDesc: createTemplate('Derrotar este chefe mundial concede +{1} de {2} na campanha por {3}.'),
  killGain: 'Recompensa de abate',
  killNotice: createTemplate('O Senhor Mundial foi derrotado por {1}'),
  myDamage: 'Meu dano',
  notParticipated: 'Ausente',
  outcomeEscaped: 'Fugiu',
  outcomeKilled: 'Derrotado',
  rankGainPct: createTemplate('Recompensas {1}'),
  skipBattle: 'Pular batalha',
};
