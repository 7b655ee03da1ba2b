/*
 * Indonesian text for world bosses: the fight, damage ranking, recent records and the idle
 * blessing earned by a kill.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The bonus templates add their own plus sign, so {1} is unsigned, and {3} in the description is
 * the duration. The claim hint ties the bonus to the blessing active when idle rewards are
 * claimed, and says an escaped boss gives none. The limit of 10 records is written in both
 * helpTips and historyHint, so change them together.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Hadiah Pertarungan',
  challenge: 'Tantang',
  challengeTimes: 'Kesempatan',
  damages: 'Peringkat Kerusakan',
  detailHint: 'Ketuk untuk rincian',
  helpTips: [
    'Boss dunia muncul sesuai jadwal. Tantang sebelum mereka kabur.',
    'Hanya 10 catatan terakhir yang disimpan; klaim hadiah tepat waktu.',
    'Mengalahkan boss dunia memberi bonus idle kampanye untuk waktu terbatas.',
  ],
  history: 'Catatan Terbaru',
  historyEmpty: 'Belum ada catatan',
  historyHint: 'Hanya 10 catatan boss dunia terakhir yang disimpan. Klaim hadiah tepat waktu.',
  idleBonus: 'Berkah Kemenangan',
  idleBonusActive: createTemplate('+{1} {2} idle'),
  idleBonusClaimHint:
    'Berlaku sesuai berkah yang aktif saat Anda mengklaim hadiah idle. Jika boss kabur, tidak ada berkah.',
  idleBonusDesc: createTemplate('Mengalahkan boss dunia ini memberi +{1} {2} idle kampanye selama {3}.'),
  killGain: 'Hadiah Pembunuh',
  killNotice: createTemplate('Boss dunia telah dikalahkan oleh {1}'),
  myDamage: 'Kerusakan Saya',
  notParticipated: 'Tidak Ikut',
  outcomeEscaped: 'Kabur',
  outcomeKilled: 'Dikalahkan',
  rankGainPct: createTemplate('Hadiah {1}'),
  skipBattle: 'Lewati Pertarungan',
};
