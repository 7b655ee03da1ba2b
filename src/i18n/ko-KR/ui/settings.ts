import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: '계정 만들기',
    deleteAccount: '계정 삭제',
    deleteAccountTips: '삭제한 계정은 복구할 수 없어요. 다시 가입하면 캐릭터를 새로 만들어야 해요.',
    deleteCheckbox: '위 내용을 이해했으며 삭제에 동의합니다',
    guestWarning:
      '게스트로 로그인했어요. 게스트 계정은 잃어버리기 쉽고 복구할 수 없어요. 계정을 만들거나 이메일을 연동해 주세요.',
    label: '계정',
    link: {
      apple: 'Apple 계정 연동',
      changeEmail: '이메일 변경',
      email: '이메일 연동',
      google: 'Google 계정 연동',
      rewardDesc: '이메일, Google, Apple 계정 중 하나를 연동하고 이메일을 인증하면 보상을 받을 수 있어요',
      rewardEmailVerifyTip: '이메일 계정은 인증한 뒤에 보상을 받을 수 있어요',
      rewardTitle: '연동 보상',
      unlink: '연동 해제',
      unlinkTip: '연동을 해제하면 이 방식으로는 이 계정에 로그인할 수 없어요. 계속하시겠습니까?',
      unverified: '미인증',
      verify: '인증',
      verifyTip: '현재 이메일로 인증 코드를 보내 드려요',
    },
    password: {
      byCurrent: '현재 비밀번호로 변경',
      byEmail: '이메일 코드로 변경',
      change: '변경',
      create: '만들기',
      emailTip: '연동된 이메일로 인증 코드를 보내 드려요',
      new: '새 비밀번호',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: '자동 이동 중 새 퀘스트 무시',
  },
  animation: {
    battleScene: '전투 장면 연출',
    page: {
      auto: '자동',
      fadeUp: '페이드',
      label: '화면 전환',
      off: '끔',
      slideSideways: '슬라이드',
    },
    ui: '화면 애니메이션',
  },
  appUpdate: {
    label: '업데이트',
  },
  audio: {
    bgmBattle: '전투 음악',
    bgmGame: '게임 음악',
    effectBattle: '전투 효과음',
    effectGame: '게임 효과음',
    label: '소리 설정',
  },
  avatar: {
    dialog: '아바타 선택',
    empty: '쓸 수 있는 아바타가 없어요',
  },
  copied: '복사했어요',
  darkMode: '다크 모드',
  homeBrightness: '홈 화면 밝기',
  player: {
    label: '플레이어',
  },
  system: {
    label: '시스템',
    language: '언어',
    reloadApp: '앱 다시 시작',
    resetToDefault: '기본값으로 되돌리기',
    sections: {
      game: '게임 설정',
      interface: '화면 설정',
      theme: '테마 설정',
    },
  },
  uiScale: '화면 크기',
  update: {
    label: '업데이트',
  },
  vip: {
    label: 'VIP',
    title: '내 VIP 레벨',
  },
};
