/*
 * Holds Simplified Chinese trinket texts; upgrade separates star strengthening from tier
 * advancement, each with its own title.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: '没有符合条件的饰品',
    label: '图鉴',
    title: '饰品图鉴',
  },
  disassemble: {
    label: '分解',
    title: '分解饰品',
  },
  maxTier: '已达最高品阶',
  revert: {
    label: '回退',
    title: '回退饰品',
  },
  select: '选择',
  upgrade: {
    star: '强化',
    starTitle: '饰品强化',
    tierTitle: '饰品进阶',
  },
};
