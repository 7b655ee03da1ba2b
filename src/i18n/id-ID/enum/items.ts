/*
 * Labels assets, gear slots, item actions, shops, summon types and payment states in Indonesian.
 * Assets and summon types go through enumNames because they can carry a description next to the
 * name; the rest are single labels passed to enumTexts. Keys follow the imported enums, so only
 * the strings are open to translation.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Every asset has a name and a one-line purpose. The expedition and solitary restoratives look
 * alike but differ in scope: the solitary texts say "hero saat ini" (the current hero), the
 * expedition ones just "hero". Keep that distinction when rewording. summonShard is called
 * "Fragmen Summon", matching the "Fragmen" label of the point summon below.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Pencapaian', 'Diperoleh dengan menyelesaikan pencapaian'],
  bountyPoint: ['Poin Buruan', 'Digunakan untuk menerima misi buruan dengan hadiah besar'],
  gold: ['Emas', 'Mata uang dasar dalam game'],
  diamond: ['Berlian', 'Mata uang premium dalam game'],
  gear: ['Gear', 'Senjata dan perlengkapan perang'],
  exp: ['Pengalaman', 'Meningkatkan level pemain dan membuka konten baru'],
  expeditionEnergy: ['Darah Iblis', 'Memulihkan energi hero sepenuhnya'],
  expeditionHeal: ['Roti Ajaib', 'Memulihkan HP hero sepenuhnya'],
  expeditionRevive: ['Batu Kebangkitan', 'Menghidupkan kembali hero yang gugur'],
  guildExp: ['EXP Guild', 'Mencerminkan level perkembangan guild'],
  hero: ['Hero', 'Karakter yang dapat dimainkan'],
  heroExp: ['EXP Hero', 'Digunakan untuk menaikkan level hero'],
  item: ['Barang', 'Konsumsi dan material'],
  summonShard: ['Fragmen Summon', 'Diperoleh dari summon hero untuk summon berbasis fragmen'],
  trinket: ['Perhiasan', 'Aksesori dan jimat'],
  vipExp: ['EXP VIP', 'Menaikkan level VIP untuk manfaat eksklusif'],
  solitaryCoin: ['Koin Soliter', 'Meningkatkan batas beli item acak di Toko Soliter'],
  solitaryEnergy: ['Energi Soliter', 'Memulihkan Energi hero saat ini sepenuhnya'],
  solitaryHeal: ['Penyembuhan Soliter', 'Memulihkan HP hero saat ini sepenuhnya'],
  solitaryPoison: ['Racun Soliter', 'Meracuni boss saat ini.'],
  identifiedGear: ['Gear Teridentifikasi', 'Gear yang sudah diidentifikasi'],
  mount: ['Tunggangan', 'Meningkatkan kecepatan perjalanan'],
  crystal: ['Kristal', 'Mata uang langka dalam game'],
});

/**
 * Bare slot names, without the word gear, so that they fit beside an item.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Senjata',
  ring: 'Cincin',
  helmet: 'Helm',
  armor: 'Zirah',
  belt: 'Sabuk',
  boots: 'Sepatu',
  cloak: 'Jubah',
  bracers: 'Bracer',
  gloves: 'Sarung Tangan',
  shield: 'Perisai',
});

/**
 * use and assemble are verbs in Indonesian, "Gunakan" and "Gabungkan", because they tell the
 * player what will be done with the item.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Gunakan',
  assemble: 'Gabungkan',
  summon: 'Summon',
});

/**
 * All names start with "Toko" and then the currency, mode or stock. Help texts quote some of them,
 * such as "Toko Arena" in the arena tips, and do not follow a change made here.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Toko Emas',
  general: 'Toko Umum',
  daily: 'Toko Harian',
  arena: 'Toko Arena',
  expedition: 'Toko Ekspedisi',
  guild: 'Toko Guild',
  hero: 'Toko Hero',
  wheel: 'Toko Roda',
  summon: 'Toko Summon',
  battlePass: 'Toko Battle Pass',
});

/**
 * Types ending in 10 repeat the name of their single counterpart, so a rename has to be made in
 * both. Only basic, premium and point have a description; the premium one also states the
 * guarantee for a 10× summon, while premium10 itself has just the name.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Dasar', 'Summon hero bintang 1-5'],
  basic10: ['Dasar'],
  premium: ['Premium', 'Summon hero bintang 3-5. Summon 10× menjamin hero bintang 5.'],
  premium10: ['Premium'],
  point: ['Fragmen', 'Hero bintang 5 dijamin'],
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

/**
 * approved still reads as "processing payment"; only completed tells the player that the payment
 * succeeded. Swapping the two would announce success too early.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Memproses Pembayaran',
  completed: 'Pembayaran Berhasil',
  declined: 'Pembayaran Gagal',
  error: 'Kesalahan Pembayaran',
});
