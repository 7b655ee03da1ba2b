/*
 * Words the VIP screen; title takes the level, so 3 gives "Level 3 VIP Privileges".
 */
import { createTemplate } from '@/i18n-shared/template';

export const vip = {
  bonus: 'VIP Benefits',
  maxLevel: 'Max VIP Level Reached',
  next: 'Next',
  previous: 'Previous',
  title: createTemplate('Level {1} VIP Privileges'),
  upgradeExp: 'EXP to Next Level',
};
