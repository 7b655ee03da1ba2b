/*
 * Supplies the Malay text for hero screens, from conversion, fusion and disassembly to gems,
 * rarity, skills and stars. Fixed wording is stored as plain strings, while text that needs values
 * goes through createTemplate with numbered placeholders. The English table is imported as a type
 * alone, so it shapes this object during type checking and adds no import at run time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

/**
 * In hero.generic each optional part keeps its leading space inside its own branch, so dropping a
 * part leaves no stray gap. With {1}=5 and {2}=3 it gives "Wira [enum:factionType.3.name] 5
 * bintang"; with {1}=-1 and {2}=100 both branches are empty and "Wira" remains. The rarity keys
 * run from 2000 to 12000 in steps of 2000 and exist in two sets that can't be merged: 6000 is
 * "Epik" as a plain key but "Super Jarang" under txt_6000.
 */
export const hero: typeof english.hero = {
  capacitySubject: 'Kapasiti Wira',
  codex: {
    empty: 'Tiada wira yang sepadan',
    label: 'Kodex',
  },
  convert: {
    desc: 'Tukar wira 6 bintang ke atas menjadi wira pilihan.',
    label: 'Tukar',
  },
  disassemble: {
    confirm: 'Sahkan pembongkaran wira 4 bintang ke atas',
    label: 'Bongkar',
  },
  faction: {
    counter: 'Kelebihan Faksi',
  },
  fuse: {
    desc: 'Fusi wira 4 bintang menjadi 5 bintang, dan 5 bintang menjadi 6.',
    label: 'Fusi',
    refundLabel: 'Bahan yang dipulangkan',
  },
  gem: {
    convert: 'Tukar',
    convertTips:
      'Menjana jenis atribut secara rawak. Atribut semasa hanya diganti selepas disahkan. Membatalkan tidak memulangkan bahan.',
    lock: 'Kunci Atribut',
    refine: 'Sempurnakan',
    refineLimit: 'Had penyempurnaan dicapai',
    refineTips: 'Menguatkan atribut permata tanpa mengubah jenisnya.',
    replace: 'Ganti',
    upgradeLimit: 'Had naik taraf dicapai',
    upgradeTips: 'Menguatkan atribut permata. Tandakan "Kunci Atribut" supaya jenisnya kekal.',
  },
  hero: {
    empty: 'Tiada wira',
    generic: createTemplate(
      'Wira{2, plural, =100 {} other { [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { {1} bintang}}',
    ),
    label: 'Wira',
  },
  level: {
    upgrade: createTemplate('+{1} tahap'),
    upTitle: 'Naik Tahap',
  },
  material: {
    factions: 'Faksi yang Sesuai',
  },
  materialTips: [
    'Wira yang dibongkar memulangkan kelengkapan serta bahan untuk tahap, bintang, pengukuhan dan penyempurnaan permata.',
  ],
  next: 'Wira seterusnya',
  previous: 'Wira sebelumnya',
  rarity: {
    2000: 'Umum',
    4000: 'Jarang',
    6000: 'Epik',
    8000: 'Legenda',
    10000: 'Mitos',
    12000: 'Abadi',
    label: 'Kelangkaan',
    tip: 'Semakin tinggi kelangkaan, semakin banyak Relik Peramal diperlukan untuk menukar wira di Kedai Seruan',
    txt_2000: 'Umum',
    txt_4000: 'Jarang',
    txt_6000: 'Super Jarang',
    txt_8000: 'Ultra Jarang',
    txt_10000: 'Ultimat Jarang',
    txt_12000: 'Abadi',
  },
  replace: {
    desc: 'Menggantikan wira 4 dan 5 bintang secara rawak.',
    empty: 'Tiada wira untuk diganti',
    label: 'Ganti',
  },
  revert: {
    desc: 'Kembalikan wira kepada keadaan asal.',
    label: 'Kembalikan',
  },
  select: {
    label: 'Pilih',
    unlockTip: 'Buka kunci wira ini?',
  },
  shard: 'Fragmen',
  skill: {
    label: 'Kemahiran',
    level: createTemplate('Dibuka pada tahap {1}'),
    levels: 'Pratonton Kemahiran',
  },
  star: {
    label: 'Bintang',
    level: createTemplate('{1} bintang'),
    preview: 'Pratonton Kenaikan',
  },
  tier: {
    ascend: 'Naikkan',
  },
};
