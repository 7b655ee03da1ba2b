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

export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artifak'],
  dailyQuest: ['Tugas Harian'],
  event: ['Acara'],
  expedition: ['Ekspedisi'],
  treasure: ['Perburuan Harta'],
  guild: ['Persatuan'],
  heroManagement: ['Urus Wira'],
  leaderBoard: ['Papan Kedudukan'],
  lineup: ['Barisan'],
  achievement: ['Pencapaian'],
  diamondStore: ['Kedai Berlian', 'Beli Berlian'],
  store: ['Kedai'],
  summonHero: ['Seru Wira'],
  bounty: ['Buruan'],
  tower: ['Menara Terlupakan'],
  trial: ['Ujian'],
  travel: ['Perjalanan'],
  wheel: ['Roda Bertuah'],
  solitary: ['Penjara Soliter'],
  battlePass: ['Pas Pertempuran'],
  adventure: ['Pengembaraan'],
  campaign: ['Kempen'],
  auction: ['Balai Lelong'],
  teamArena: ['Arena Pasukan'],
  worldBoss: ['Bos dunia'],
  community: ['Komuniti'],
});

export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Kempen', 'Peringkat'],
  combatPower: ['Kuasa Tempur', 'KT'],
  arena: ['Arena', 'Skor'],
  guild: ['Persatuan', 'Tahap'],
  tower: ['Menara Terlupakan', 'Tingkat'],
  heroCodex: ['Kodex Wira', 'Diaktifkan'],
  achievement: ['Pencapaian', 'Jumlah'],
  treasure: ['Harta', 'Skor'],
  solitary: ['Penjara Soliter', 'Tingkat'],
  teamArena: ['Arena Pasukan', 'Skor'],
  travel: ['Perjalanan', 'Langkah'],
});

export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Had kuantiti beg wira tambahan',
  arenaFreeTimes: 'Percubaan percuma harian arena',
  fastLootTimes: 'Percubaan percuma Ganjaran Pantas',
  bountyQuestExt: 'Had tugas buruan',
  buyGoldBonus: 'Bonus Emas semasa membeli',
  buyHeroExpBonus: 'Bonus EXP wira pembelian',
  idleDurationExt: 'Tempoh Luar Talian',
  idleGoldBonus: 'Bonus Emas Luar Talian',
  idleExpBonus: 'Bonus EXP Luar Talian',
  idleHeroExpBonus: 'Bonus EXP Wira Luar Talian',
  trialBuyTimes: 'Pembelian Ujian',
  dawnBoxExt: 'Jumlah Catatan Kotak Fajar',
  gearBagExt: 'Slot Beg Kelengkapan Tambahan',
  travelRestoreExt: 'Pemulihan Perjalanan Harian Tambahan',
});

export const difficulty = enumTexts(Difficulty, {
  easy: 'Mudah',
  normal: 'Biasa',
  hard: 'Sukar',
  crazy: 'Gila',
  nightmare: 'Mimpi Buruk',
  despair: 'Putus Asa',
  death: 'Maut',
  hell: 'Neraka',
});

export const eventCategory = enumTexts(EventCategory, {
  common: 'Berlangsung',
  timed: 'Terhad',
  beginner: 'Pemula',
});

export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Tersedia',
  active: 'Berlangsung',
  claimable: 'Boleh Dituntut',
  failed: 'Gagal',
  claimed: 'Dituntut',
});

export const menuType = enumTexts(MenuType, {
  attack: 'Serang',
  buy: 'Beli',
  interact: 'Interaksi',
  pick: 'Ambil',
  quest: 'Tugas',
  talk: 'Berbual',
  travel: 'Pergi',
});
