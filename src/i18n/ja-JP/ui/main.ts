import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: '冒険',
    bag: 'バッグ',
    campaign: 'キャンペーン',
    character: 'キャラクター',
    hero: '英雄',
    home: 'ホーム',
    social: '交流',
  },
};
