import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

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
  block: 'Blocare',
  defeat: 'Înfrângere',
  front: 'Față',
  log: {
    apply: 'aplică',
    buffGain: 'primește',
    damageUnit: ' daune',
    deals: 'provoacă',
    energyUnit: ' energie',
    gain: 'primește',
    healUnit: ' PV',
    label: 'Jurnal',
    receive: 'suferă',
    reduce: 'pierde',
    restore: 'reface',
    round: createTemplate('Runda {1}'),
    to: 'lui',
    use: 'folosește',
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
