/*
 * Indonesian text for heroes: the codex, conversion, fusion, gems, rarity, stars, skills and
 * taking a hero apart. Most groups hold a label with a description or a confirmation. The most
 * involved entry is the generic hero name, which is assembled from two arguments that can each be
 * left out through a special value.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * For the generic name, {2} = 100 drops the faction and {1} = -1 drops the stars; the leading
 * space inside each "other" branch keeps the spacing right. So 5 and 100 give "Hero bintang 5",
 * while -1 and 3 give "Hero [enum:factionType.3.name]". Rarity keeps two sets of names, plain and
 * txt_, which differ at 6000, 8000 and 10000. Its label and tip share that object, so looping over
 * its keys would pick them up too. The gem upgrade tip quotes the lock label, so rename both
 * together.
 */
export const hero: typeof english.hero = {
  capacitySubject: 'Kapasitas Hero',
  codex: {
    empty: 'Tidak ada hero yang cocok',
    label: 'Kodeks',
  },
  convert: {
    desc: 'Konversi hero bintang 6 ke atas menjadi hero pilihan.',
    label: 'Konversi',
  },
  disassemble: {
    confirm: 'Konfirmasi pembongkaran hero bintang 4 ke atas',
    label: 'Bongkar',
  },
  faction: {
    counter: 'Keunggulan Faksi',
  },
  fuse: {
    desc: 'Fusi hero bintang 4 menjadi bintang 5, dan bintang 5 menjadi 6.',
    label: 'Fusi',
    refundLabel: 'Bahan yang dikembalikan',
  },
  gem: {
    convert: 'Konversi',
    convertTips:
      'Menghasilkan jenis atribut secara acak. Atribut saat ini baru diganti setelah dikonfirmasi. Membatalkan tidak mengembalikan bahan.',
    lock: 'Kunci Atribut',
    refine: 'Sempurnakan',
    refineLimit: 'Batas penyempurnaan tercapai',
    refineTips: 'Meningkatkan atribut permata tanpa mengubah jenisnya.',
    replace: 'Ganti',
    upgradeLimit: 'Batas peningkatan tercapai',
    upgradeTips: "Tingkatkan atribut permata. Centang 'Kunci Atribut' agar jenis atribut tidak berubah.",
  },
  hero: {
    empty: 'Tidak ada hero',
    generic: createTemplate(
      'Hero{2, plural, =100 {} other { [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { bintang {1}}}',
    ),
    label: 'Hero',
  },
  level: {
    upgrade: createTemplate('+{1} lvl'),
    upTitle: 'Naik Level',
  },
  material: {
    factions: 'Faksi yang Cocok',
  },
  materialTips: [
    'Hero yang dibongkar mengembalikan gear serta bahan untuk level, bintang, peningkatan, dan penyempurnaan permata.',
  ],
  next: 'Hero berikutnya',
  previous: 'Hero sebelumnya',
  rarity: {
    2000: 'Umum',
    4000: 'Langka',
    6000: 'Epik',
    8000: 'Legendaris',
    10000: 'Mitos',
    12000: 'Abadi',
    label: 'Kelangkaan',
    tip: 'Semakin tinggi kelangkaan, semakin banyak Relik Peramal dibutuhkan untuk menukar hero di Toko Summon',
    txt_2000: 'Umum',
    txt_4000: 'Langka',
    txt_6000: 'Super Langka',
    txt_8000: 'Ultra Langka',
    txt_10000: 'Ultimate Langka',
    txt_12000: 'Abadi',
  },
  replace: {
    desc: 'Mengganti hero bintang 4 dan 5 secara acak.',
    empty: 'Tidak ada hero untuk diganti',
    label: 'Ganti',
  },
  revert: {
    desc: 'Mengembalikan hero ke keadaan semula.',
    label: 'Kembalikan',
  },
  select: {
    label: 'Pilih',
    unlockTip: 'Buka kunci hero ini?',
  },
  shard: 'Fragmen',
  skill: {
    label: 'Kemampuan',
    level: createTemplate('Terbuka di level {1}'),
    levels: 'Pratinjau Skill',
  },
  star: {
    label: 'Bintang',
    level: createTemplate('Bintang {1}'),
    preview: 'Pratinjau Kenaikan',
  },
  tier: {
    ascend: 'Naikkan',
  },
};
