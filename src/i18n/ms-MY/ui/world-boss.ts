/*
 * Supplies Malay text for world boss fights, damage ranking, recent records and the idle bonus a
 * victory brings. Templates cover the texts that carry amounts, names or durations.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The idle bonus templates add the plus sign but no percent sign, so the caller's value must
 * include it: "20%" and "EXP" give "+20% EXP idle". rankGainPct likewise prints {1} as given. The
 * limit of 10 records is written in both helpTips and historyHint.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Ganjaran Pertempuran',
  challenge: 'Cabar',
  challengeTimes: 'Percubaan',
  damages: 'Kedudukan Kerosakan',
  detailHint: 'Ketik untuk butiran',
  helpTips: [
    'Bos dunia muncul mengikut jadual. Cabar sebelum mereka melarikan diri.',
    'Hanya 10 rekod terkini disimpan; tuntut ganjaran tepat pada masanya.',
    'Menewaskan bos dunia memberi bonus idle kempen untuk masa terhad.',
  ],
  history: 'Rekod Terkini',
  historyEmpty: 'Tiada rekod terkini',
  historyHint: 'Hanya 10 rekod bos dunia terkini disimpan. Tuntut ganjaran tepat pada masanya.',
  idleBonus: 'Rahmat Kemenangan',
  idleBonusActive: createTemplate('+{1} {2} idle'),
  idleBonusClaimHint:
    'Berkuat kuasa mengikut rahmat semasa anda menuntut ganjaran idle. Jika bos melarikan diri, tiada rahmat diberi.',
  idleBonusDesc: createTemplate('Menewaskan bos dunia ini memberi +{1} {2} idle kempen selama {3}.'),
  killGain: 'Ganjaran Pembunuh',
  killNotice: createTemplate('Bos dunia telah ditewaskan oleh {1}'),
  myDamage: 'Kerosakan Saya',
  notParticipated: 'Tidak Hadir',
  outcomeEscaped: 'Melarikan Diri',
  outcomeKilled: 'Ditewaskan',
  rankGainPct: createTemplate('Ganjaran {1}'),
  skipBattle: 'Langkau Pertempuran',
};
