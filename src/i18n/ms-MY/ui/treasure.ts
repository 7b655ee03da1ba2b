/*
 * Supplies Malay text for hunting, fighting and summoning Treasure Lords, with separate reward
 * labels for attacker, killer and finder.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * The marker [item:10017] appears in helpTips and summonBossTip; keep its brackets and number
 * intact, and change both if the item changes.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'Ganjaran Serangan',
  bossGain: 'Ganjaran Bos',
  empty: 'Tiada Treasure Lord',
  helpTips: [
    'Anda boleh melihat Treasure Lord yang ditemui rakan dan ahli persatuan',
    'Menyerang Treasure Lord memberi mata; ganjaran mingguan diagih mengikut kedudukan mata',
    'Guna [item:10017] untuk terus menyeru Treasure Lord tanpa menggunakan percubaan memburu',
  ],
  hunt: 'Memburu',
  killGain: 'Ganjaran Pembunuh',
  ownerGain: 'Ganjaran Penemu',
  ownerGainTip: 'Apabila bos ditewaskan, ganjaran dihantar melalui mel kepada penemunya',
  regenTime: 'Percubaan Pulih',
  skipBattle: 'Langkau Pertempuran',
  summon: 'Seru',
  summonBossTip: 'Menggunakan [item:10017] terus menyeru Treasure Lord tanpa percubaan memburu',
};
