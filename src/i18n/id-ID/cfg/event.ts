/*
 * Builds the Indonesian event names and descriptions from compact pairs keyed by event id. The
 * helper turns the pairs into the table, whose type must match the English one.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * Position carries the meaning in each pair: name first, description second, so swapping them
 * still compiles as two strings. Names are not unique, since 1008 to 1011 all read "Tukar
 * Terbatas"; look events up by id. Figures such as 30 days or 20% are fixed text and must follow
 * the event rules.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Absen Harian', 'Absen untuk klaim hadiah. Direset setiap 30 hari.'],
  1002: ['Kartu Bulanan', 'Beli sekali untuk klaim hadiah 30 kali, sekali sehari.'],
  1003: ['Summon Hero Pemula', ''],
  1004: ['Hadiah Online', 'Tetap online sesuai durasi untuk klaim hadiah.'],
  1005: ['Misi 7 Hari', 'Misi tujuh hari untuk membantu pemula berkembang.'],
  1006: ['Paket Hemat 7 Hari', 'Jumlah pembelian diakumulasi selama tujuh hari.'],
  1007: ['Level Rush Terbatas', 'Capai level target dalam tujuh hari untuk klaim hadiah deluxe.'],
  1008: ['Tukar Terbatas', ''],
  1009: ['Tukar Terbatas', ''],
  1010: ['Tukar Terbatas', ''],
  1011: ['Tukar Terbatas', ''],
  1012: ['Hari Pembelian', 'Event direset setelah semua hadiah diklaim.'],
  1013: [
    'Pembelian Kumulatif',
    'Event direset setelah semua hadiah diklaim. Kelebihan dipertahankan saat reset.',
  ],
  1014: [
    'Dana Level',
    'Naik level untuk klaim hadiah. Setelah diaktifkan: +30% EXP pemain hingga dalam 10 level dari yang tertinggi.',
  ],
  1015: ['Pembelian Kumulatif Terbatas', ''],
  1016: ['Pembelian Kumulatif Harian', 'Capai jumlah pembelian untuk klaim hadiah. Diperbarui setiap hari.'],
  1017: ['Paket Harian', 'Klaim paket bonus. Diperbarui setiap hari.'],
  1018: [
    'Pengembalian Gulungan Summon',
    'Klaim untuk menerima pengembalian sekali 20% dari total Summon Premium Anda.',
  ],
  1019: ['Paket Sosial', 'Undang teman untuk tautkan dan klaim hadiah.'],
  1020: ['Kartu Bulanan Gratis', ''],
});
