import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: '조건에 맞는 장신구가 없어요',
    label: '도감',
    title: '장신구 도감',
  },
  disassemble: {
    label: '분해',
    title: '장신구 분해',
  },
  maxTier: '최대 단계예요',
  revert: {
    label: '되돌리기',
    title: '장신구 되돌리기',
  },
  select: '선택',
  upgrade: {
    star: '강화',
    starTitle: '장신구 강화',
    tierTitle: '장신구 단계 상승',
  },
};
