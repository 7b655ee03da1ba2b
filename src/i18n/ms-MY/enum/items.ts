import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

export const assetType = enumNames(AssetType, {
  achievementPoint: ['Pencapaian', 'Diperoleh dengan menyelesaikan pencapaian'],
  bountyPoint: ['Mata Buruan', 'Diguna untuk menerima tugas buruan dengan ganjaran besar'],
  gold: ['Emas', 'Mata wang asas dalam permainan'],
  diamond: ['Berlian', 'Mata wang premium dalam permainan'],
  gear: ['Kelengkapan', 'Kelengkapan dan persenjataan'],
  exp: ['Pengalaman', 'Meningkatkan tahap pemain dan membuka kandungan baharu'],
  expeditionEnergy: ['Darah Iblis', 'Memulihkan tenaga wira sepenuhnya'],
  expeditionHeal: ['Roti Ajaib', 'Memulihkan HP wira sepenuhnya'],
  expeditionRevive: ['Batu Kebangkitan', 'Menghidupkan kembali wira yang gugur'],
  guildExp: ['EXP Persatuan', 'Mencerminkan tahap perkembangan persatuan'],
  hero: ['Wira', 'Watak yang boleh dimainkan'],
  heroExp: ['EXP Wira', 'Digunakan untuk menaikkan tahap wira'],
  item: ['Barang', 'Barang guna habis dan bahan'],
  summonShard: ['Fragmen Seruan', 'Diperoleh daripada seruan wira untuk seruan berasaskan fragmen'],
  trinket: ['Perhiasan', 'Aksesori dan jimat'],
  vipExp: ['EXP VIP', 'Menaikkan tahap VIP untuk manfaat eksklusif'],
  solitaryCoin: ['Syiling Soliter', 'Menambah had belian item rawak di Kedai Soliter'],
  solitaryEnergy: ['Tenaga Soliter', 'Memulihkan Tenaga wira semasa sepenuhnya'],
  solitaryHeal: ['Penyembuhan Soliter', 'Memulihkan HP wira semasa sepenuhnya'],
  solitaryPoison: ['Racun Soliter', 'Meracuni bos semasa.'],
  identifiedGear: ['Kelengkapan Dikenal Pasti', 'Kelengkapan yang telah dikenal pasti'],
  mount: ['Tunggangan', 'Meningkatkan kelajuan perjalanan'],
  crystal: ['Kristal', 'Mata wang jarang dalam permainan'],
});

export const gearType = enumTexts(GearType, {
  weapon: 'Senjata',
  ring: 'Cincin',
  helmet: 'Helmet',
  armor: 'Zirah',
  belt: 'Tali Pinggang',
  boots: 'Kasut',
  cloak: 'Jubah',
  bracers: 'Pelindung Lengan',
  gloves: 'Sarung Tangan',
  shield: 'Perisai',
});

export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Guna',
  assemble: 'Gabung',
  summon: 'Seru',
});

export const shopType = enumTexts(ShopType, {
  gold: 'Kedai Emas',
  general: 'Kedai Umum',
  daily: 'Kedai Harian',
  arena: 'Kedai Arena',
  expedition: 'Kedai Ekspedisi',
  guild: 'Kedai Persatuan',
  hero: 'Kedai Wira',
  wheel: 'Kedai Roda',
  summon: 'Kedai Seruan',
  battlePass: 'Kedai Pas Pertempuran',
});

export const summonType = enumNames(SummonType, {
  basic: ['Asas', 'Seru wira 1–5 bintang'],
  basic10: ['Asas'],
  premium: ['Seruan Premium', 'Seru wira 3–5 bintang. Seruan 10× menjamin wira 5 bintang.'],
  premium10: ['Seruan Premium'],
  point: ['Fragmen', 'Wira 5 bintang dijamin'],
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
