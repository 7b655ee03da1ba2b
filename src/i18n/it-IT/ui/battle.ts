import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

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
    addBuff: createTemplate('{target} ottiene {buff}'),
    castBuff: createTemplate('{actor} usa {skill} e {target} ottiene {buff}'),
    damage: createTemplate('{actor} usa {skill} su {target} e infligge {value} danni'),
    decHealth: createTemplate('{target} subisce {value} danni'),
    gainEnergy: createTemplate('{target} ottiene {value} punti energia'),
    heal: createTemplate('{actor} usa {skill} su {target} e ripristina {value} PV'),
    label: 'Registro',
    loseEnergy: createTemplate('{target} perde {value} punti energia'),
    round: createTemplate('Turno {1}'),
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
