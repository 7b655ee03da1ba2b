/*
 * Contains the Romanian world boss texts, from the challenge and damage ranking to the temporary
 * campaign blessing won by a victory.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The blessing templates write the plus sign themselves, so {1} must come without one: "20%" and
 * "aur" give "+20% aur în campanie". `rankGainPct` has no percent sign, so one appears only if the
 * argument brings it. The limit of 10 records stands in both `helpTips` and `historyHint`.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Recompense de luptă',
  challenge: 'Provoacă',
  challengeTimes: 'Încercări',
  damages: 'Clasament daune',
  detailHint: 'Atinge pentru detalii',
  helpTips: [
    'Șefii mondiali apar după un orar fix. Provoacă-i înainte să scape.',
    'Se păstrează doar ultimele 10 înregistrări; revendică recompensele la timp.',
    'Învingerea unui șef mondial oferă un bonus temporar la recompensele pasive ale campaniei.',
  ],
  history: 'Înregistrări recente',
  historyEmpty: 'Nicio înregistrare recentă',
  historyHint: 'Se păstrează doar ultimele 10 înregistrări. Revendică recompensele la timp.',
  idleBonus: 'Binecuvântare',
  idleBonusActive: createTemplate('+{1} {2} în campanie'),
  idleBonusClaimHint:
    'Se aplică după binecuvântarea activă când revendici recompensele pasive. Dacă șeful scapă, nu există binecuvântare.',
  idleBonusDesc: createTemplate(
    'Victoria asupra acestui șef mondial oferă +{1} {2} în campanie timp de {3}.',
  ),
  killGain: 'Recompensă de ucidere',
  killNotice: createTemplate('Șeful mondial a fost învins de {1}'),
  myDamage: 'Daunele mele',
  notParticipated: 'Absent',
  outcomeEscaped: 'A scăpat',
  outcomeKilled: 'Învins',
  rankGainPct: createTemplate('Recompense {1}'),
  skipBattle: 'Sari peste luptă',
};
