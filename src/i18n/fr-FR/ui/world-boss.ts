/*
 * Supplies the French world boss texts. Fixed labels are plain strings, while texts that need a
 * name, an amount or a duration are templates with numbered slots.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * Slots {1} and {2} mean the same in idleBonusActive and idleBonusDesc: with "20 %" and "or" the
 * first reads "+20 % or en campagne". The second adds {3} for the duration. The limit of 10 is
 * written in both helpTips and historyHint, so change them together.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Récompenses de combat',
  challenge: 'Défier',
  challengeTimes: 'Tentatives de défi',
  damages: 'Classement des dégâts',
  detailHint: 'Appuyer pour les détails',
  helpTips: [
    "Les boss mondiaux apparaissent à heures fixes. Défiez-les avant qu'ils ne s'échappent.",
    'Seuls les 10 derniers combats sont conservés ; réclamez vos récompenses à temps.',
    'Quand un boss mondial est vaincu, les récompenses passives de la campagne augmentent pour un temps limité.',
  ],
  history: 'Derniers combats',
  historyEmpty: 'Aucun combat récent',
  historyHint: 'Seuls les 10 derniers boss mondiaux sont conservés. Réclamez vos récompenses à temps.',
  idleBonus: 'Bénédiction de victoire',
  idleBonusActive: createTemplate('+{1} {2} en campagne'),
  idleBonusClaimHint:
    "C'est la bénédiction active au moment de réclamer les récompenses passives qui compte. Un boss échappé n'en donne pas.",
  idleBonusDesc: createTemplate('Vaincre ce boss mondial donne +{1} {2} en campagne pendant {3}.'),
  killGain: 'Récompense de victoire',
  killNotice: createTemplate('Le Seigneur Mondial a été vaincu par {1}'),
  myDamage: 'Mes dégâts',
  notParticipated: 'Absent',
  outcomeEscaped: 'Échappé',
  outcomeKilled: 'Vaincu',
  rankGainPct: createTemplate('Récompenses {1}'),
  skipBattle: 'Passer le combat',
};
