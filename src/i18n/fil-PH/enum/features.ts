/*
 * Gives Filipino wording to enums for game features, rankings, privileges, difficulty, events,
 * claim states and map actions. Enums that need one text per member go through enumTexts, while
 * those that may need a second text go through enumNames with arrays. Both helpers receive the
 * enum next to the table, whose keys are lower camel case names.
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
 * The first string is the feature's name. Only diamondStore has a second one, worded as the action
 * of buying diamonds, so code reading a second text must cope with its absence.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefak'],
  dailyQuest: ['Pang-araw-araw na Quest'],
  event: ['Event'],
  expedition: ['Expedition'],
  treasure: ['Hanap-Kayamanan'],
  guild: ['Guild'],
  heroManagement: ['Pamamahala ng Bayani'],
  leaderBoard: ['Leaderboard'],
  lineup: ['Lineup'],
  achievement: ['Mga Achievement'],
  diamondStore: ['Tindahan ng Diamante', 'Bumili ng Diamante'],
  store: ['Tindahan'],
  summonHero: ['I-summon ang Bayani'],
  bounty: ['Bounty'],
  tower: ['Nakalimutang Tore'],
  trial: ['Pagsubok'],
  travel: ['Paglalakbay'],
  wheel: ['Lucky Wheel'],
  solitary: ['Solitary Dungeon'],
  battlePass: ['Battle Pass'],
  adventure: ['Adventure'],
  campaign: ['Kampanya'],
  auction: ['Auction House'],
  teamArena: ['Arena ng Koponan'],
  worldBoss: ['World Boss'],
  community: ['Komunidad'],
});

/**
 * The second string names what the ranking measures: tower counts floors ("Palapag"), travel
 * counts steps ("Hakbang").
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Kampanya', 'Stage'],
  combatPower: ['Combat Power', 'CP'],
  arena: ['Arena', 'Score'],
  guild: ['Guild', 'Level'],
  tower: ['Nakalimutang Tore', 'Palapag'],
  heroCodex: ['Hero Codex', 'Na-activate'],
  achievement: ['Achievement', 'Bilang'],
  treasure: ['Treasure', 'Score'],
  solitary: ['Solitary Dungeon', 'Palapag'],
  teamArena: ['Arena ng Koponan', 'Score'],
  travel: ['Paglalakbay', 'Hakbang'],
});

/**
 * The idle entries are worded as "Offline", the term players see for rewards gathered while away.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Kapasidad ng Bag ng Bayani',
  arenaFreeTimes: 'Libreng Arena Araw-araw',
  fastLootTimes: 'Libreng Mabilis na Gantimpala',
  bountyQuestExt: 'Kapasidad ng Bounty Quest',
  buyGoldBonus: 'Bonus sa Pagbili ng Ginto',
  buyHeroExpBonus: 'Bonus sa Pagbili ng EXP ng Bayani',
  idleDurationExt: 'Tagal ng Offline',
  idleGoldBonus: 'Offline na Bonus sa Ginto',
  idleExpBonus: 'Offline na Bonus sa EXP',
  idleHeroExpBonus: 'Offline na Bonus sa EXP ng Bayani',
  trialBuyTimes: 'Pagbili ng Pagsubok',
  dawnBoxExt: 'Bilang ng Dawn Box Record',
  gearBagExt: 'Dagdag na Slot ng Gear Bag',
  travelRestoreExt: 'Dagdag na Restore sa Paglalakbay',
});

/**
 * The entries climb from easy to hell, with death placed above despair.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Madali',
  normal: 'Normal',
  hard: 'Mahirap',
  crazy: 'Baliw',
  nightmare: 'Bangungot',
  despair: 'Kawalan ng pag-asa',
  death: 'Kamatayan',
  hell: 'Impiyerno',
});

/**
 * The common category reads as ongoing, in contrast to the limited-time one.
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'Tuloy-tuloy',
  timed: 'Limitadong Oras',
  beginner: 'Baguhan',
});

/**
 * claimable is worded as the command "Kunin" (claim), so it can serve as a prompt, whereas claimed
 * states that the reward was taken.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Handa',
  active: 'Aktibo',
  claimable: 'Kunin',
  failed: 'Nabigo',
  claimed: 'Nakuha',
});

/**
 * Apart from quest, these are verbs telling the player what to do with a map target.
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Atakihin',
  buy: 'Bumili',
  interact: 'Makipag-ugnayan',
  pick: 'Pulutin',
  quest: 'Quest',
  talk: 'Kausapin',
  travel: 'Maglakbay',
});
