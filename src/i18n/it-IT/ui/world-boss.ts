/*
 * Supplies the Italian texts for world boss fights, their history and rewards, and the campaign
 * bonus that follows a victory.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * In idleBonusDesc, arguments 1 and 2 are the amount and what it applies to, and 3 is the
 * duration; idleBonusActive takes the first two in the same order. The limit of 10 fights is
 * written out in both helpTips and historyHint, so a change must reach both.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Ricompense battaglia',
  challenge: 'Sfida',
  challengeTimes: 'Tentativi',
  damages: 'Classifica danni',
  detailHint: 'Tocca per i dettagli',
  helpTips: [
    'I boss mondiali appaiono a orari fissi. Sfidali prima che fuggano.',
    'Restano solo gli ultimi 10 scontri; riscatta in tempo le ricompense.',
    'Sconfiggere un boss mondiale dà un bonus temporaneo alle ricompense passive della campagna.',
  ],
  history: 'Scontri recenti',
  historyEmpty: 'Nessuno scontro recente',
  historyHint: 'Restano solo gli ultimi 10 scontri con i boss mondiali. Riscatta in tempo le ricompense.',
  idleBonus: 'Benedizione',
  idleBonusActive: createTemplate('+{1} {2} in campagna'),
  idleBonusClaimHint:
    "Vale secondo la benedizione attiva quando riscatti le ricompense passive. Se il boss fugge, non c'è benedizione.",
  idleBonusDesc: createTemplate('Sconfiggere questo boss mondiale dà +{1} {2} in campagna per {3}.'),
  killGain: 'Ricompensa uccisione',
  killNotice: createTemplate('Il Boss mondiale è stato sconfitto da {1}'),
  myDamage: 'I miei danni',
  notParticipated: 'Assente',
  outcomeEscaped: 'Fuggito',
  outcomeKilled: 'Sconfitto',
  rankGainPct: createTemplate('Ricompense {1}'),
  skipBattle: 'Salta battaglia',
};
