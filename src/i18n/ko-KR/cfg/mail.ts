import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('아레나 일일 보상 - {rank}위'),
    content: createTemplate('오늘 아레나 순위에서 {rank}위를 기록하셨어요. 보상을 수령해 주세요.'),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('아레나 시즌 보상 - {rank}위'),
    content: createTemplate('지난 아레나 시즌 순위에서 {rank}위를 기록하셨어요. 보상을 수령해 주세요.'),
  },
  [MailType.auctionSold]: {
    title: createTemplate('경매 판매 완료'),
    content: createTemplate('경매 물품이 판매되었어요. 세금을 제외한 수익을 수령해 주세요.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('스타터 패키지'),
    content: createTemplate(
      'Quarnveil에 오신 것을 환영해요, 모험가님! 갈 길이 머니 필요한 것들을 조금 챙겨 두었어요. 스타터 패키지를 받고, 여명의 빛과 함께 길을 떠나 보세요.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('팀 아레나 일일 보상 - 순위 {rank}'),
    content: createTemplate('오늘의 팀 아레나 순위 집계에서 {rank}위를 차지했습니다. 보상을 수령하세요.'),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('팀 아레나 시즌 보상 - 순위 {rank}'),
    content: createTemplate('이전 팀 아레나 시즌 순위 집계에서 {rank}위를 차지했습니다. 보상을 수령하세요.'),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('보물 탐사 영주 처치 보상'),
    content: createTemplate('친구가 발견한 영주를 처치하셨어요. 보상을 수령해 주세요.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('보물 탐사 영주 발견 보상'),
    content: createTemplate('발견하신 영주가 처치되었어요. 보상을 수령해 주세요.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('보물 포인트 보상 - {rank}위'),
    content: createTemplate(
      '일주일간의 노력 끝에 보물 포인트 순위 {rank}위를 달성하셨어요. 보상을 수령해 주세요.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
