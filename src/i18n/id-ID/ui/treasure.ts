/*
 * Indonesian text for hunting treasure bosses: finding, summoning and attacking them, with
 * separate rewards for attackers, killer and finder.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * The item tag appears in both helpTips and summonBossTip; keep its id the same in both so the two
 * texts name one item.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'Hadiah Serangan',
  bossGain: 'Hadiah Boss',
  empty: 'Belum ada Treasure Lord',
  helpTips: [
    'Anda dapat melihat Treasure Lord yang ditemukan teman dan anggota guild',
    'Menyerang Treasure Lord memberi poin; hadiah mingguan dibagikan menurut peringkat poin',
    'Pakai [item:10017] untuk langsung memanggil Treasure Lord tanpa memakai kesempatan berburu',
  ],
  hunt: 'Berburu',
  killGain: 'Hadiah Pembunuh',
  ownerGain: 'Hadiah Penemu',
  ownerGainTip: 'Saat boss dikalahkan, hadiah dikirim lewat surat kepada penemunya',
  regenTime: 'Kesempatan Pulih',
  skipBattle: 'Lewati Pertarungan',
  summon: 'Panggil',
  summonBossTip: 'Memakai [item:10017] langsung memanggil Treasure Lord tanpa kesempatan berburu',
};
