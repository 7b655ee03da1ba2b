/*
 * Labels game features, leaderboards, privileges, difficulties and several status or menu enums in
 * Indonesian. Each table is handed to a helper together with its enum: enumNames takes arrays of
 * one or two strings, enumTexts takes one plain string per member. The keys are member names and
 * must stay untranslated; only the values are shown to players.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  ClaimStatus,
  Difficulty,
  EventCategory,
  FeatureType,
  LeaderboardType,
  MenuType,
  PrivilegeType,
} from '@/proto-enums';

/**
 * Most features have just a name. diamondStore adds a second string, which is a call to buy and
 * not an explanation, so it should stay short.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefak'],
  dailyQuest: ['Misi Harian'],
  event: ['Acara'],
  expedition: ['Ekspedisi'],
  treasure: ['Perburuan Harta'],
  guild: ['Guild'],
  heroManagement: ['Kelola Hero'],
  leaderBoard: ['Papan Peringkat'],
  lineup: ['Formasi'],
  achievement: ['Pencapaian'],
  diamondStore: ['Toko Berlian', 'Beli Berlian'],
  store: ['Toko'],
  summonHero: ['Summon Hero'],
  bounty: ['Misi Buruan'],
  tower: ['Menara Terlupakan'],
  trial: ['Uji Coba'],
  travel: ['Perjalanan'],
  wheel: ['Roda Keberuntungan'],
  solitary: ['Dungeon Soliter'],
  battlePass: ['Battle Pass'],
  adventure: ['Petualangan'],
  campaign: ['Kampanye'],
  auction: ['Balai Lelang'],
  teamArena: ['Arena Tim'],
  worldBoss: ['Boss Dunia'],
  community: ['Komunitas'],
});

/**
 * The second string names what the board measures, not what the board is: tower ranks by "Lantai"
 * (floor), travel by "Langkah" (steps), guild by "Tingkat" (level). Choose it to read well as the
 * label of a ranked number.
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Kampanye', 'Stage'],
  combatPower: ['Kekuatan Tempur', 'KT'],
  arena: ['Arena', 'Skor'],
  guild: ['Guild', 'Tingkat'],
  tower: ['Menara Terlupakan', 'Lantai'],
  heroCodex: ['Kodeks Hero', 'Diaktifkan'],
  achievement: ['Pencapaian', 'Jumlah'],
  treasure: ['Harta', 'Skor'],
  solitary: ['Dungeon Soliter', 'Lantai'],
  teamArena: ['Arena Tim', 'Skor'],
  travel: ['Perjalanan', 'Langkah'],
});

/**
 * These are noun phrases for a benefit whose amount is not part of the text, so no entry carries a
 * placeholder or a number.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Batas tambahan slot tas hero',
  arenaFreeTimes: 'Kesempatan gratis harian arena',
  fastLootTimes: 'Kesempatan gratis Hadiah Cepat',
  bountyQuestExt: 'Batas jumlah misi buruan',
  buyGoldBonus: 'Bonus emas saat membeli',
  buyHeroExpBonus: 'Bonus EXP hero saat membeli',
  idleDurationExt: 'Durasi Offline',
  idleGoldBonus: 'Bonus Emas Offline',
  idleExpBonus: 'Bonus EXP Offline',
  idleHeroExpBonus: 'Bonus EXP Hero Offline',
  trialBuyTimes: 'Pembelian Uji Coba',
  dawnBoxExt: 'Jumlah Catatan Kotak Fajar',
  gearBagExt: 'Slot Tas Gear Tambahan',
  travelRestoreExt: 'Pemulihan Perjalanan Harian Tambahan',
});

/**
 * Entries run from easy to hell, and each word has to stay distinct, since "Maut" (death) and
 * "Neraka" (hell) are separate levels.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Mudah',
  normal: 'Normal',
  hard: 'Sulit',
  crazy: 'Gila',
  nightmare: 'Mimpi Buruk',
  despair: 'Putus Asa',
  death: 'Maut',
  hell: 'Neraka',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'Berlangsung',
  timed: 'Terbatas',
  beginner: 'Pemula',
});

/**
 * acceptable means the task can still be taken, active that it is under way, and claimable that a
 * reward is waiting. Keep "Bisa Klaim" and "Diklaim" apart, as one is before the claim and the
 * other after it.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Tersedia',
  active: 'Berlangsung',
  claimable: 'Bisa Klaim',
  failed: 'Gagal',
  claimed: 'Diklaim',
});

/**
 * These are short action words, so travel reads "Pergi" (go) here while the feature of the same
 * key is named "Perjalanan".
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Serang',
  buy: 'Beli',
  interact: 'Interaksi',
  pick: 'Ambil',
  quest: 'Misi',
  talk: 'Bicara',
  travel: 'Pergi',
});
