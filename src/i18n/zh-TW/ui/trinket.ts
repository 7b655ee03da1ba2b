import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: '沒有符合條件的飾品',
    label: '圖鑑',
    title: '飾品圖鑑',
  },
  disassemble: {
    label: '分解',
    title: '分解飾品',
  },
  maxTier: '已達最高品階',
  revert: {
    label: '回退',
    title: '回退飾品',
  },
  select: '選擇',
  upgrade: {
    star: '強化',
    starTitle: '飾品強化',
    tierTitle: '飾品進階',
  },
};
