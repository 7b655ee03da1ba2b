import { cmdAddItem, cmdProb, cmdSummonShard } from '@/rules/commands';

export const BASIC_TOKEN = 10_010;
export const PREMIUM_SCROLL = 10_011;
export const SEER_SIGIL = 10_012;
export const REPLACEMENT_ESSENCE = 10_013;
/** The currency of the summon shop. */
export const SEER_RELIC = 10_014;
const SEER_SIGIL_SHARD = 20_022;

/** Each premium summon also gives these rewards. */
export const PREMIUM_SUMMON_BONUS_CMDS = [
  cmdSummonShard(20),
  cmdAddItem(SEER_SIGIL_SHARD, 8),
  cmdProb(0.05, [cmdAddItem(SEER_SIGIL)]),
];
