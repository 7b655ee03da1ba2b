import type * as english from '@/i18n/en-US/ui/main';

export const main: typeof english.main = {
  tabs: {
    adventure: '모험',
    bag: '가방',
    campaign: '캠페인',
    character: '캐릭터',
    hero: '영웅',
    home: '홈',
    social: '소셜',
  },
};
