/*
 * Names the main tabs in Vietnamese, from adventure and campaign to social.
 */
import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: 'Phiêu lưu',
    bag: 'Túi',
    campaign: 'Chiến dịch',
    character: 'Nhân vật',
    hero: 'Anh hùng',
    home: 'Nhà',
    social: 'Xã hội',
  },
};
