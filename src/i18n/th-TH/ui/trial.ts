/*
 * Supplies the Thai texts for the trials, including the quick claim that skips the battle.
 */
import type * as english from '@/i18n/en-US/ui/trial';

/**
 * claimHint states a cost of 1 attempt and matchHint a double reward for a win; both are fixed
 * wording, not filled in from data.
 */
export const trial: typeof english.trial = {
  claimDirect: 'รับด่วน',
  claimHint: 'ข้ามการต่อสู้และรับรางวัลหนึ่งครั้ง ใช้ 1 สิทธิ์',
  matchHint: 'ชนะรับรางวัลสองเท่า แพ้ไม่เสียสิทธิ์ คู่ต่อสู้มีพลังรบใกล้เคียงกัน',
  skipBattle: 'ข้ามการต่อสู้',
  trialExp: 'การทดสอบ EXP',
  trialGold: 'การทดสอบทอง',
  trialHero: 'การทดสอบฮีโร่',
};
