import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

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
    apply: 'menggunakan',
    buffGain: 'mendapat',
    damageUnit: ' kerosakan',
    deals: 'memberikan',
    energyUnit: ' tenaga',
    gain: 'mendapat',
    healUnit: ' nyawa',
    label: 'Log Pertempuran',
    receive: 'menerima',
    reduce: 'kehilangan',
    restore: 'memulihkan',
    round: createTemplate('Pusingan {1}'),
    to: 'ke',
    use: 'menggunakan',
  },
  next: 'Seterusnya',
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
