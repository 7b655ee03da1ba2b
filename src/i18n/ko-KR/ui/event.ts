import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: '모든 보상을 받으면 최종 보상을 받을 수 있어요',
  },
  checkIn: {
    day: '출석 일수',
  },
  go: '이동',
  levelingFund: {
    expBonusTip:
      '활성화하면 캠페인·전투력 랭킹의 최고 레벨보다 10레벨 넘게 낮은 동안 플레이어 경험치를 30% 더 얻어요. 최고 레벨은 주기적으로 갱신돼요.',
    totalBasic: '기본 보상 합계',
    totalExtra: '추가 보상 합계',
    totalRewards: '보상 합계',
  },
  monthlyPass: {
    dailyGain: '일일 보상',
    gain: '즉시 보상',
    helpTip: '구매할 때마다 보상 기간이 30일 늘어나요.',
    remainingDays: '남은 일수',
  },
  payDays: {
    days: '일수',
  },
  paySum: {
    amount: '누적 구매 금액',
  },
  remaining: '남은 수량',
  sevenDayQuest: {
    nthDay: createTemplate('제{1}일'),
  },
  social: {
    discord: 'Discord 보상',
    discordTip: 'Discord 서버에 참여하고 보상을 받으세요!',
    inviteCode: {
      invalid: '초대 코드 형식이 올바르지 않아요',
      max: createTemplate('초대 코드는 {1}자를 초과할 수 없습니다'),
      min: createTemplate('초대 코드는 최소 {1}자여야 합니다'),
      placeholder: '초대 코드 입력',
    },
    link: '연동',
    linked: '연동됨',
    linkTip:
      '초대 코드를 입력해 연동하면 레벨 보상을 받을 수 있어요(Apple 또는 Google 로그인 필요, Apple 또는 Google 계정당 한 번만 참여 가능).',
    referralEmpty: '초대한 친구가 없어요',
    referralList: '초대 목록',
    rewardsRefereeTip: '레벨을 올리면 단계별 보상이 열려요',
    rewardsReferrerTip1:
      '아래 ID를 친구에게 공유해 연동하세요. 친구는 여러 명 초대할 수 있어요(친구는 Apple 또는 Google 로그인 필요, Apple 또는 Google 계정당 한 번만 참여 가능).',
    rewardsReferrerTip2: '친구가 레벨을 올릴 때마다 단계별 상자 보상을 받을 수 있어요.',
    type: {
      referee: '코드 보상',
      referrer: '초대 보상',
    },
  },
  timedExchange: {
    dialog: '기간 한정 교환',
    dropTip: '[feat:campaign] 오프라인 보상에서 교환 아이템이 드롭될 수 있어요.',
    inactive: '지금은 교환 이벤트 기간이 아니에요.',
    tips: '아이템은 보관했다가 다음 이벤트에서 교환할 수 있어요',
  },
};
