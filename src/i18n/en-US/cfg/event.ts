/*
 * Maps event ids to an English name and description, written as pairs whose first element is the
 * name. The helper turns the pairs into the exported table.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';

/**
 * Names are not unique: 1008 to 1011 are all "Timed Exchange", so tell events apart by id. Figures
 * such as the 30 claims of 1002 or the 20% refund of 1018 are fixed text and do not follow a
 * change in the event's rules.
 */
export const event = toNameDescTable({
  1001: ['Daily Check-In', 'Check in to claim rewards. Resets every 30 days.'],
  1002: ['Monthly Pass', 'Purchase once to claim rewards 30 times, once per day.'],
  1003: ['Beginner Hero Summon', ''],
  1004: ['Online Rewards', 'Stay online for the required duration to claim rewards.'],
  1005: ['7-Day Quest', 'Seven-day quests designed for beginners to help them grow.'],
  1006: ['7-Day Value Pack', 'Purchase amounts are cumulative over seven days.'],
  1007: ['Timed Level Rush', 'Reach the target level within seven days to claim deluxe rewards.'],
  1008: ['Timed Exchange', ''],
  1009: ['Timed Exchange', ''],
  1010: ['Timed Exchange', ''],
  1011: ['Timed Exchange', ''],
  1012: ['Purchase Days', 'The event resets after all rewards have been claimed.'],
  1013: [
    'Cumulative Purchase',
    'The event resets after all rewards have been claimed. Excess amount is retained upon reset.',
  ],
  1014: [
    'Level Fund',
    'Level up to claim rewards. Activate to gain +30% player EXP until within 10 levels of the highest ranked player.',
  ],
  1015: ['Timed Cumulative Purchase', ''],
  1016: ['Daily Cumulative Purchase', 'Reach the purchase amount to claim rewards. Refreshes daily.'],
  1017: ['Daily Pack', 'Claim bonus packs. Refreshes daily.'],
  1018: ['Summon Scroll Refund', 'Claim to receive a one-time refund of 20% of your total Premium Summons.'],
  1019: ['Social Pack', 'Invite friends to link and claim rewards.'],
  1020: ['Free Monthly Pass', ''],
});
