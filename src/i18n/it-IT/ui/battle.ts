import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'Nessun artefatto equipaggiato',
  audio: {
    mute: 'Silenzia musica ed effetti della battaglia',
    unmute: 'Attiva musica ed effetti della battaglia',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Dietro',
  berserk: {
    attackBonus: createTemplate('ATK +{1}'),
    label: 'Berserk',
  },
  block: 'Parata',
  defeat: 'Sconfitta',
  front: 'Davanti',
  log: {
    apply: 'applica',
    buffGain: 'ottiene',
    damageUnit: ' danni',
    deals: 'infligge',
    energyUnit: ' energia',
    gain: 'ottiene',
    healUnit: ' HP',
    label: 'Registro',
    receive: 'subisce',
    reduce: 'perde',
    restore: 'ripristina',
    round: createTemplate('Turno {1}'),
    to: 'a',
    use: 'usa',
  },
  next: 'Avanti',
  rerun: 'Rivedi',
  sceneAnimation: {
    disable: 'Disattiva animazione della scena',
    enable: 'Attiva animazione della scena',
  },
  skip: 'Salta alla fine',
  stat: {
    attack: 'Attacco',
    damage: 'Danni',
    defend: 'Difesa',
    heal: 'Cure',
    label: 'Statistiche',
  },
  timeUp: 'Non ci sono altri turni',
  title: 'Battaglia',
  victory: 'Vittoria',
};
