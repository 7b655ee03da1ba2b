import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

export const assetType = enumNames(AssetType, {
  achievementPoint: ['Pencapaian', 'Diperoleh dengan menyelesaikan pencapaian'],
  bountyPoint: ['Poin Bounty', 'Diguna untuk menerima tugas bounty dengan ganjaran besar'],
  gold: ['Emas', 'Mata uang dasar dalam game'],
  diamond: ['Berlian', 'Mata uang premium dalam game'],
  gear: ['Kelengkapan', 'Kelengkapan dan persenjataan'],
  exp: ['Pengalaman', 'Meningkatkan tahap pemain dan membuka konten baru'],
  expeditionEnergy: ['Darah Iblis', 'Memulihkan tenaga hero sepenuhnya'],
  expeditionHeal: ['Roti Ajaib', 'Memulihkan HP hero sepenuhnya'],
  expeditionRevive: ['Batu Kebangkitan', 'Menghidupkan kembali hero yang gugur'],
  guildExp: ['EXP Persatuan', 'Mencerminkan tahap perkembangan persatuan'],
  hero: ['Wira', 'Watak yang boleh dimainkan'],
  heroExp: ['EXP Wira', 'Digunakan untuk menaikkan tahap wira'],
  item: ['Barang', 'Guna dan bahan'],
  summonShard: ['Fragmen Seruan', 'Diperoleh dari seruan hero untuk seruan berbasis fragmen'],
  trinket: ['Perhiasan', 'Aksesori dan jimat'],
  vipExp: ['EXP VIP', 'Menaikkan tahap VIP untuk manfaat eksklusif'],
  solitaryCoin: ['Syiling Soliter', 'Meningkatkan had beli item acak di Kedai Soliter'],
  solitaryEnergy: ['Tenaga Soliter', 'Memulihkan Tenaga hero saat ini sepenuhnya'],
  solitaryHeal: ['Penyembuhan Soliter', 'Memulihkan HP hero saat ini sepenuhnya'],
  solitaryPoison: ['Racun Soliter', 'Meracuni boss saat ini.'],
  identifiedGear: ['Kelengkapan Teridentifikasi', 'Kelengkapan yang sudah diidentifikasi'],
  mount: ['Tunggangan', 'Meningkatkan kelajuan perjalanan'],
  crystal: ['Kristal', 'Mata uang jarang dalam game'],
});

export const gearType = enumTexts(GearType, {
  weapon: 'Senjata',
  ring: 'Cincin',
  helmet: 'Helm',
  armor: 'Zirah',
  belt: 'Sabuk',
  boots: 'Sepatu',
  cloak: 'Jubah',
  bracers: 'Bracer',
  gloves: 'Sarung',
  shield: 'Perisai',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Guna',
  assemble: 'Gabung',
  summon: 'Panggil',
});

export const shopType = enumTexts(ShopType, {
  gold: 'Kedai Syiling',
  general: 'Kedai Umum',
  daily: 'Kedai Harian',
  arena: 'Kedai Arena',
  expedition: 'Kedai Ekspedisi',
  guild: 'Kedai Persatuan',
  hero: 'Kedai Wira',
  wheel: 'Kedai Roda',
  summon: 'Kedai Seruan',
  battlePass: 'Kedai Battle Pass',
});

export const summonType = enumNames(SummonType, {
  basic: ['Asas', 'Seruan wira bintang 1-5'],
  basic10: ['Asas'],
  premium: ['Seruan Premium', 'Seruan wira bintang 3-5. Seruan 10× menjamin wira bintang 5.'],
  premium10: ['Seruan Premium'],
  point: ['Serpihan', 'Wira bintang 5 dijamin'],
  seerUndead: ['Mayat Hidup'],
  seerUndead10: ['Mayat Hidup'],
  seerArcane: ['Arkana'],
  seerArcane10: ['Arkana'],
  seerDemon: ['Jurang'],
  seerDemon10: ['Jurang'],
  seerNature: ['Alam'],
  seerNature10: ['Alam'],
  seerLightAndShadow: ['Cahaya/Bayangan'],
  seerLightAndShadow10: ['Cahaya/Bayangan'],
});

export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Memproses Pembayaran',
  completed: 'Pembayaran Berjaya',
  declined: 'Pembayaran Gagal',
  error: 'Ralat Pembayaran',
});
