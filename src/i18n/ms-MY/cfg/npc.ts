import type * as english from '@/i18n/en-US/cfg/npc';

export const npc: typeof english.npc = {
  100001: ['Terbangun dari mimpi', []],
  100002: ['Penduduk kampung', []],
  100003: ['Ketua Kampung', []],
  100004: ['Nelayan', []],
  100005: ['Menyelidiki gua', []],
  100006: ['Pedagang kuda', []],
  100007: [
    'Kapten',
    ['Laut tenang hari ini, dan itu yang buat aku curiga. Naiklah apabila kamu sudah bersedia.'],
  ],
  100008: ['Penyu kecil yang tersesat', []],
  100009: ['Ketam pasang', []],
  100010: ['Ketam gua', []],
  100011: ['Ketam raksasa kaca', []],
  100012: ['Lanun', []],
  100013: ['Pemimpin lanun', []],
  100014: [
    'Gilly',
    ['Kamu nampak seekor penyu kecil? Ada tompok putih pada cangkerangnya, dan dia benci perpisahan.'],
  ],
  100015: ['Poster Buruan', []],
  100016: ['Hein si rakus', []],
  100020: [
    'Kane',
    ['Selamat datang ke Pride of Dawn! Bilik di atas, sup panas di dapur, khabar di setiap meja.'],
  ],
};
