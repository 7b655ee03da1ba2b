/*
 * Holds the Thai names of the main navigation tabs.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'ผจญภัย',
    bag: 'กระเป๋า',
    campaign: 'แคมเปญ',
    character: 'ตัวละคร',
    hero: 'ฮีโร่',
    home: 'หน้าหลัก',
    social: 'โซเชียล',
  },
};
