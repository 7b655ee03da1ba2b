import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

export const battle: typeof english.battle = {
  artifactTip: 'Tiada Artifak',
  audio: {
    mute: 'Senyapkan muzik dan kesan bunyi pertempuran',
    unmute: 'Hidupkan muzik dan kesan bunyi pertempuran',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Belakang',
  berserk: {
    attackBonus: createTemplate('Serangan +{1}'),
    label: 'Mengamuk',
  },
  block: 'Sekat',
  defeat: 'Kalah',
  front: 'Depan',
  log: {
    addBuff: createTemplate('{target} mendapat {buff}'),
    castBuff: createTemplate('{actor} menggunakan {skill}, {target} mendapat {buff}'),
    damage: createTemplate('{actor} menggunakan {skill} pada {target} dan memberikan {value} kerosakan'),
    decHealth: createTemplate('{target} menerima {value} kerosakan'),
    gainEnergy: createTemplate('{target} mendapat {value} tenaga'),
    heal: createTemplate('{actor} menggunakan {skill} pada {target} dan memulihkan {value} HP'),
    label: 'Log Pertempuran',
    loseEnergy: createTemplate('{target} kehilangan {value} tenaga'),
    round: createTemplate('Pusingan {1}'),
  },
  next: 'Terus',
  rerun: 'Tonton Lagi',
  sceneAnimation: {
    disable: 'Matikan animasi latar pertempuran',
    enable: 'Hidupkan animasi latar pertempuran',
  },
  skip: 'Lompat ke Akhir',
  stat: {
    attack: 'Serang',
    damage: 'Kerosakan',
    defend: 'Bertahan',
    heal: 'Penyembuhan',
    label: 'Statistik',
  },
  timeUp: 'Tiada pusingan lagi',
  title: 'Bertempur',
  victory: 'Menang',
};
