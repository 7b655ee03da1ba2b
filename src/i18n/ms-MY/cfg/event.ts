import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

export const event: typeof english.event = toNameDescTable({
  1001: ['Daftar Masuk Harian', 'Daftar masuk untuk tuntut ganjaran. Ditetapkan semula setiap 30 hari.'],
  1002: ['Kad Bulanan', 'Beli sekali untuk tuntut ganjaran 30 kali, sekali sehari.'],
  1003: ['Seruan Wira Pemula', ''],
  1004: ['Ganjaran Online', 'Kekal dalam talian untuk tempoh yang ditetapkan dan tuntut ganjaran.'],
  1005: ['Tugas 7 Hari', 'Tugas tujuh hari untuk membantu pemula berkembang.'],
  1006: ['Pakej Jimat 7 Hari', 'Jumlah pembelian diakumulasi selama tujuh hari.'],
  1007: ['Kejar Tahap Masa Terhad', 'Capai tahap sasaran dalam tujuh hari untuk tuntut ganjaran mewah.'],
  1008: ['Tukar Terhad', ''],
  1009: ['Tukar Terhad', ''],
  1010: ['Tukar Terhad', ''],
  1011: ['Tukar Terhad', ''],
  1012: ['Hari Pembelian', 'Acara ditetapkan semula selepas semua ganjaran dituntut.'],
  1013: [
    'Pembelian Kumulatif',
    'Acara ditetapkan semula selepas semua ganjaran dituntut. Lebihan jumlah dikekalkan.',
  ],
  1014: [
    'Dana Tahap',
    'Naik tahap untuk tuntut ganjaran. Selepas diaktifkan: +30% EXP pemain sehingga dalam 10 tahap dari tertinggi.',
  ],
  1015: ['Pembelian Kumulatif Terhad', ''],
  1016: [
    'Pembelian Kumulatif Harian',
    'Capai jumlah pembelian untuk tuntut ganjaran. Diperbaharui setiap hari.',
  ],
  1017: ['Pakej Harian', 'Tuntut pakej bonus. Diperbaharui setiap hari.'],
  1018: [
    'Pengembalian Gulungan Seruan',
    'Tuntut untuk menerima pengembalian sekali 20% daripada jumlah Seruan Premium anda.',
  ],
  1019: ['Pakej Sosial', 'Jemput rakan untuk pautkan dan tuntut ganjaran.'],
  1020: ['Kad Bulanan Percuma', ''],
});
