/**
 * Words the tower's attempts and replays; the 30-minute recovery and fifth-floor treasure are
 * literal text.
 */
export const tower = {
  helpTips: [
    'Every floor you clear grants rewards, and every fifth one a treasure.',
    'You recover one attempt every 30 minutes.',
  ],
  regenTime: 'Next Attempt',
  replays: 'Replays',
  replaysEmpty: 'No replays of this floor yet',
  watch: 'Watch',
  times: 'Attempts',
};
