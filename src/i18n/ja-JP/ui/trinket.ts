import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: '条件に合うアクセサリーはありません',
    label: '図鑑',
    title: 'アクセサリー図鑑',
  },
  disassemble: {
    label: '分解',
    title: 'アクセサリーを分解',
  },
  maxTier: '最大ランクです',
  revert: {
    label: '初期化',
    title: 'アクセサリーを初期化',
  },
  select: '選択',
  upgrade: {
    star: '強化',
    starTitle: 'アクセサリー強化',
    tierTitle: 'アクセサリーのランクアップ',
  },
};
