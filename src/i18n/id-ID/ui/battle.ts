/*
 * Holds the Indonesian text of the battle screen: playback controls, sound and animation switches,
 * the combat log and the result statistics. Log lines are templates filled from one battle event
 * each, and the other strings are mostly fixed labels.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates use named values, so the sentence order can change freely as long as the names
 * stay. castBuff names the actor and skill behind a buff, while addBuff and decHealth mention only
 * the target. attackBonus adds the plus sign but no unit: "20%" gives "Serangan +20%", and a bare
 * 20 would lose the percent sign.
 */
export const battle: typeof english.battle = {
  artifactTip: 'Tanpa Artefak',
  audio: {
    mute: 'Bisukan musik dan efek suara pertarungan',
    unmute: 'Nyalakan musik dan efek suara pertarungan',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Belakang',
  berserk: {
    attackBonus: createTemplate('Serangan +{1}'),
    label: 'Berserk',
  },
  block: 'Blokir',
  defeat: 'Kalah',
  front: 'Depan',
  log: {
    addBuff: createTemplate('{target} mendapat {buff}'),
    castBuff: createTemplate('{actor} menggunakan {skill}, {target} mendapat {buff}'),
    damage: createTemplate('{actor} menggunakan {skill} pada {target} dan memberikan {value} kerusakan'),
    decHealth: createTemplate('{target} menerima {value} kerusakan'),
    gainEnergy: createTemplate('{target} mendapat {value} energi'),
    heal: createTemplate('{actor} menggunakan {skill} pada {target} dan memulihkan {value} HP'),
    label: 'Catatan Tempur',
    loseEnergy: createTemplate('{target} kehilangan {value} energi'),
    round: createTemplate('Giliran {1}'),
  },
  next: 'Lanjut',
  rerun: 'Tonton Lagi',
  sceneAnimation: {
    disable: 'Matikan animasi latar pertarungan',
    enable: 'Nyalakan animasi latar pertarungan',
  },
  skip: 'Lompat ke Akhir',
  stat: {
    attack: 'Menyerang',
    damage: 'Kerusakan',
    defend: 'Bertahan',
    heal: 'Penyembuhan',
    label: 'Statistik',
  },
  timeUp: 'Tidak ada giliran lagi',
  title: 'Bertarung',
  victory: 'Menang',
};
