/*
 * Provides Filipino text for battle pass quests, points, reward tracks and the season reset.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The reset conditions, fewer than 30 days left and at least 800 points, are typed into the text,
 * so they need editing if the rule changes. Claiming rewards is listed first because resetting
 * erases the points.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Araw-araw',
  helpTips: [
    'Tapusin ang mga quest para makakuha ng points ng Battle Pass at mag-unlock ng reward.',
    'I-activate ang premium track para sa dagdag na reward sa bawat tier.',
    'Maaari mong i-reset ang pass malapit sa dulo ng season kapag natugunan ang mga kondisyon.',
  ],
  loginToday: 'Mag-login Ngayon',
  point: 'Points ng Battle Pass',
  resetTips: [
    'Kunin muna ang lahat ng available na reward.',
    'Maaari lang mag-reset kapag wala pang 30 araw ang natitira at may 800 points ka man lang.',
    'Buburahin ng pag-reset ang lahat ng points at kailangang i-activate muli ang dagdag na reward.',
  ],
  seasonalQuest: 'Season',
  weeklyQuest: 'Lingguhan',
};
