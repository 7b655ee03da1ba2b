import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: '영웅 가방',
  codex: {
    empty: '조건에 맞는 영웅이 없어요',
    label: '도감',
  },
  convert: {
    desc: '6성 이상 영웅을 원하는 영웅으로 전환해요.',
    label: '전환',
  },
  disassemble: {
    confirm: '4성 이상 영웅을 분해하시겠습니까?',
    label: '분해',
  },
  faction: {
    counter: '진영 상성',
  },
  fuse: {
    desc: '4성 영웅을 5성으로, 5성 영웅을 6성으로 합성해요.',
    label: '합성',
    refundLabel: '돌려받는 자원',
  },
  gem: {
    convert: '전환',
    convertTips:
      '속성 종류를 무작위로 만들어요. 확정해야 지금 속성이 바뀌며, 취소해도 재료는 돌려받지 못해요.',
    lock: '속성 잠금',
    refine: '제련',
    refineLimit: '제련 한도에 도달했어요',
    refineTips: '보석의 속성을 강화해요. 속성 종류는 바뀌지 않아요.',
    replace: '바꾸기',
    upgradeLimit: '강화 한도에 도달했어요',
    upgradeTips: "보석의 속성을 강화해요. '속성 잠금'을 선택하면 속성 종류가 바뀌지 않아요.",
  },
  hero: {
    empty: '영웅이 없어요',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1}성 }}{2, plural, =100 {} other {[enum:factionType.{2}.name] }}영웅',
    ),
    label: '영웅',
  },
  level: {
    upgrade: createTemplate('+{1}레벨'),
    upTitle: '레벨업',
  },
  material: {
    factions: '적용 진영',
  },
  materialTips: ['영웅을 분해하면 장착한 장비와 레벨업, 승급, 보석 강화·제련에 쓴 재료를 돌려받아요.'],
  next: '다음 영웅',
  previous: '이전 영웅',
  rarity: {
    2000: '일반',
    4000: '희귀',
    6000: '에픽',
    8000: '전설',
    10000: '신화',
    12000: '영원',
    label: '희귀도',
    tip: '희귀도가 높을수록 소환 상점에서 영웅을 교환할 때 예언자 유물이 더 많이 필요해요',
    txt_2000: '일반',
    txt_4000: '희귀',
    txt_6000: '초희귀',
    txt_8000: '극희귀',
    txt_10000: '궁극희귀',
    txt_12000: '영원',
  },
  replace: {
    desc: '4성과 5성 영웅을 무작위로 교체해요.',
    empty: '교체할 수 있는 영웅이 없어요',
    label: '교체',
  },
  revert: {
    desc: '영웅을 처음 상태로 되돌려요.',
    label: '되돌리기',
  },
  select: {
    label: '선택',
    unlockTip: '영웅의 잠금을 해제하시겠습니까?',
  },
  shard: '조각',
  skill: {
    label: '스킬',
    level: createTemplate('레벨 {1}에 잠금 해제'),
    levels: '스킬 강화 미리보기',
  },
  star: {
    label: '성급',
    level: createTemplate('{1}성'),
    preview: '승급 미리보기',
  },
  tier: {
    ascend: '승급',
  },
};
