import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

export const battle: typeof english.battle = {
  artifactTip: 'Niciun artefact echipat',
  audio: {
    mute: 'Oprește muzica și efectele luptei',
    unmute: 'Pornește muzica și efectele luptei',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Spate',
  berserk: {
    attackBonus: createTemplate('ATC +{1}'),
    label: 'Berserk',
  },
  block: 'Blocaj',
  defeat: 'Înfrângere',
  front: 'Față',
  log: {
    addBuff: createTemplate('{target} primește {buff}'),
    castBuff: createTemplate('{actor} folosește {skill} și {target} primește {buff}'),
    damage: createTemplate('{actor} folosește {skill} pe {target} și provoacă daune de {value}'),
    decHealth: createTemplate('{target} suferă daune de {value}'),
    gainEnergy: createTemplate('{target} primește energie: {value}'),
    heal: createTemplate('{actor} folosește {skill} pe {target} și reface {value} PV'),
    label: 'Jurnal',
    loseEnergy: createTemplate('{target} pierde energie: {value}'),
    round: createTemplate('Runda {1}'),
  },
  next: 'Înainte',
  rerun: 'Vezi din nou',
  sceneAnimation: {
    disable: 'Oprește animația scenei de luptă',
    enable: 'Pornește animația scenei de luptă',
  },
  skip: 'Sari la final',
  stat: {
    attack: 'Atac',
    damage: 'Daune',
    defend: 'Apărare',
    heal: 'Vindecare',
    label: 'Statistici',
  },
  timeUp: 'Nu mai sunt runde',
  title: 'Luptă',
  victory: 'Victorie',
};
