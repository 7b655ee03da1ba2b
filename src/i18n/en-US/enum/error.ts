import { ErrorCode } from '@/proto-enums';
import { missingConfigurationErrors, requirementErrors } from '@/i18n-shared/error-texts';
import { enumTexts } from '@/i18n-shared/enum-texts';
import { accountErrors } from './account-errors';
import { communityErrors } from './community-errors';
import { gameErrors } from './game-errors';
import { heroErrors } from './hero-errors';

/** What a requirement measures; each has a text for too much, too little and a plain mismatch. */
const SUBJECTS = {
  ARENA_SCORE: 'Arena score',
  ARENA_TIMES: 'Arena challenge count',
  ARENA_WIN_TIMES: 'Arena win count',
  BOUNTY_CLAIMED: 'Bounty quest count',
  BUY_GOLD_TIMES: 'Gold purchase count',
  CAMPAIGN_LEVEL: 'Campaign clears',
  COMBAT_POWER: 'Combat Power',
  COST_DIAMOND: 'Diamonds spent',
  DAILY_QUEST: 'Daily quest count',
  DAWN_BOX_RECORD: 'Dawn Box record count',
  DIAMOND: 'Diamonds',
  EXPEDITION_STAGE: 'Expedition clears',
  EXPEDITION_TIMES: 'Expedition challenge count',
  FAST_LOOT: 'Fast Reward count',
  FRIENDSHIP_SENT: 'Gifts of [item:10017]',
  GEAR_FORGE: 'Gear forge count',
  GEAR_IDENTIFIED: 'Gear identification count',
  GEAR_TOTAL: 'Gear count',
  GOLD: 'Player Gold',
  GUILD_BOSS_TIMES: 'Guild Boss challenge count',
  GUILD_BUFF: 'Guild skill level',
  GUILD_DONATE: 'Guild donation count',
  HERO_ASCEND: 'Hero ascend count',
  HERO_DISASSEMBLE: 'Hero disassemble count',
  HERO_FUSE: 'Hero fuse count',
  HERO_GEM: 'Hero gem level',
  HERO_LEVEL: 'Hero level',
  HERO_SUMMON: 'Hero summon count',
  HERO_TOTAL: 'Total heroes',
  INTERACT: 'Interaction target count',
  ITEM: 'Item count',
  JOINED_DAYS: 'Days since registration',
  KILL_NPC: 'Defeated target count',
  LEVEL: 'Player level',
  LOOT_TIMES: 'Campaign offline reward count',
  PAID_ID: 'Purchase pack count',
  PLAY_TIME: 'Play time',
  SERVER_DAYS: 'Server days',
  SEVEN_DAY_QUEST: '7-day quest completion count',
  SHOP_BUY: 'Store purchase count',
  SOLITARY_STAGE: 'Solitary Dungeon floor',
  TEAM_ARENA_TIMES: 'Team arena challenge count',
  TOWER_LEVEL: 'Forgotten Tower floor',
  TREASURE_BOSS: 'Treasure Lord count',
  TRIAL_TIMES: 'Trial count',
  VIP_EXP: 'VIP EXP',
  VIP_LEVEL: 'VIP level',
  WHEEL_HERO: 'Wheel hero count',
  WHEEL_TIMES: 'Wheel spin count',
};

export const error = enumTexts(ErrorCode, {
  ...accountErrors,
  ...communityErrors,
  ...heroErrors,
  ...gameErrors,
  ...requirementErrors(SUBJECTS, { above: '{} too high', below: '{} too low', mismatch: '{} not met' }),
  ...missingConfigurationErrors('Something went wrong. Please try again.'),
});
