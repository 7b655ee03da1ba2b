export const battlePass = {
  dailyQuest: 'Daily',
  helpTips: [
    'Complete quests to earn Battle Pass points and unlock rewards.',
    'Activate the premium track for extra rewards on each tier.',
    'You can reset the pass near season end when conditions are met.',
  ],
  loginToday: 'Log In Today',
  point: 'Battle Pass Points',
  resetTips: [
    'Please claim all available rewards first.',
    'Reset is only available when fewer than 30 days remain and you have at least 800 points.',
    'Resetting will clear all points and require reactivation of extra rewards.',
  ],
  seasonalQuest: 'Seasonal',
  weeklyQuest: 'Weekly',
};
