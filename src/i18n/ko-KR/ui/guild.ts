import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: '엠블럼을 눌러 바꿀 수 있어요.',
    dialog: '길드 엠블럼 선택',
  },
  boss: {
    battleGain: '전투 보상',
    challenge: '도전',
    challengeTimes: '도전 횟수',
    claimTips: [
      '가입 전의 보스 보상은 다이아몬드를 써서 받을 수 있어요.',
      '기여도가 20,000을 넘으면 무료로 받을 수 있어요.',
    ],
    damages: '피해 순위',
    helpTips: [
      '길드 보스에게 피해를 입히면 순위에 따라 보상을 받아요.',
      '매일 도전 횟수가 정해져 있어요.',
      '가입 전의 보상은 기여도가 부족하면 다이아몬드가 필요해요.',
    ],
    label: '길드 보스',
    notParticipated: '불참',
    skipBattle: '전투 건너뛰기',
  },
  buff: {
    helpTips: ['길드 스킬 효과는 자신의 영웅에게만 적용돼요.', '길드를 옮겨도 길드 스킬은 유지돼요.'],
    label: '길드 스킬',
    resetTips: '스킬을 초기화하면 쓴 골드와 재료를 모두 돌려받아요.',
    upgrade1: '1회 강화',
    upgrade5: '5회 강화',
  },
  changeName: '길드 이름 변경',
  configTitle: '길드 설정',
  create: '창설',
  demote: {
    label: '강등',
    tips: createTemplate('[player:{1}]님을 [enum:guildPosition.member]으로 강등하시겠습니까?'),
  },
  donate: '기부',
  election: {
    helpTips: [
      '길드장이 없거나 3일 넘게 접속하지 않으면 길드원이 길드장 선거에 나설 수 있어요.',
      '선거는 3일 동안 진행되며, 기여도가 가장 높은 후보가 새 길드장이 돼요.',
    ],
    label: '길드장 출마',
    tips: '길드장 선거에 출마하시겠습니까?',
  },
  helpTips: [
    '기부하면 길드 기여도와 길드 코인을 얻어요.',
    '길드 보스와 길드 스킬로 동료들과 함께 강해지세요.',
  ],
  kickOut: {
    label: '추방',
    tips: createTemplate('[player:{1}]님을 길드에서 추방하시겠습니까?'),
  },
  list: {
    empty: '길드를 찾지 못했어요',
    label: '길드 목록',
  },
  log: {
    empty: '길드 기록이 없어요',
    label: '길드 기록',
  },
  member: {
    badge: '길드',
    count: '길드원 수',
    empty: '길드원이 없어요',
    label: '길드원',
  },
  minCp: {
    description: '가입에 필요한 최소 전투력',
    label: '필요 전투력',
    max: createTemplate('최대 전투력 한도는 {1}이에요'),
    min: createTemplate('최소 전투력 한도는 {1}이에요'),
  },
  minLevel: {
    description: '가입에 필요한 최소 레벨',
    label: '필요 레벨',
    max: createTemplate('최대 레벨 한도는 {1}이에요'),
    min: createTemplate('최소 레벨 한도는 {1}이에요'),
  },
  name: {
    invalid: '길드 이름에는 특수 문자를 쓸 수 없어요. 가운데 공백은 하나만 쓸 수 있어요.',
    label: '길드 이름',
    maxWidth: createTemplate('길드명은 최대 {1}자까지예요'),
    minWidth: createTemplate('길드명은 최소 {1}자 이상이어야 해요'),
  },
  notice: {
    description: '모든 길드원에게 보이는 길드 공지',
    empty: '공지가 없어요',
    label: '공지',
    max: createTemplate('공지는 최대 {1}자까지 입력할 수 있어요'),
  },
  notJoined: '길드 미가입',
  promote: {
    label: '승격',
    tips: createTemplate('[player:{1}]님을 [enum:guildPosition.officer]으로 승격하시겠습니까?'),
  },
  quit: {
    label: '길드 탈퇴',
    tips: '길드를 탈퇴하면 다음 날부터 다른 길드에 가입할 수 있어요.',
  },
  settings: {
    badge: '엠블럼 변경',
    config: '설정 변경',
    name: '이름 변경',
  },
  transfer: {
    label: '양도',
    tips: createTemplate('길드를 [player:{1}]님에게 양도하시겠습니까?'),
  },
};
