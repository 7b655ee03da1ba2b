import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: '아바타',
    description: '아바타를 눌러 바꾸기',
  },
  crystal: {
    convert: '다이아몬드로 전환',
    convertTips: '다이아몬드는 크리스탈로 되돌릴 수 없어요',
  },
  deleted: '[삭제됨]',
  identifier: 'ID',
  leaderboardTips: '랭킹에는 최근 3일 안에 접속한 플레이어만 표시돼요.',
  lineup: {
    tips: '영웅을 눌러 상세 정보를 확인하세요',
  },
  me: '나',
  menu: {
    add: '친구 추가',
    block: '차단',
    chat: '채팅',
    mail: '메일',
    report: '신고',
    view: '보기',
  },
  name: {
    change: '이름 변경',
    create: {
      cardTitle: '캐릭터 생성',
      submit: '생성',
    },
    invalid: '특수 문자는 쓸 수 없어요. 가운데 공백은 하나만 쓸 수 있어요.',
    label: '캐릭터 이름',
    maxWidth: createTemplate('캐릭터 이름은 최대 {1}자까지예요'),
    minWidth: createTemplate('캐릭터 이름은 최소 {1}자 이상이어야 해요'),
    random: '무작위',
  },
  status: {
    offline: '오프라인',
    online: '온라인',
  },
};
