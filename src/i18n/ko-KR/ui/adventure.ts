/*
 * Contains the Korean interface texts for adventure mode: quests, the dawn box, help and the world
 * map. The English object sets the type, so a key missing here fails to compile.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * recordSummary does no adding: the caller passes the used count, the total and its two parts. For
 * example, 3, 12, 10 and 2 give "기록 3/12 (기본 10 + VIP 2)".
 */
export const adventure: typeof english.adventure = {
  accept: '수락',
  autoWalkStoppedForAcceptableQuest: '새로운 퀘스트가 있어 자동 이동을 멈췄어요. 설정에서 바꿀 수 있어요.',
  claim: '수령',
  claimedTips: createTemplate('퀘스트 완료: {name}'),
  dawnBox: {
    available: '위치 기록',
    desc: '새벽 상자에는 지도 위의 위치를 기록할 수 있어요. 기록한 위치를 누르면 바로 순간 이동해요.',
    label: '새벽 상자',
    pin: '고정',
    recordSummary: createTemplate('기록 {1}/{2} (기본 {3} + VIP {4})'),
  },
  focus: '현재 위치 보기',
  givenBy: '의뢰인',
  goals: '퀘스트 목표',
  guide: '퀘스트 안내',
  helpTips: [
    'NPC에게 퀘스트를 받아 지도에서 목표를 달성하세요.',
    '새벽 상자에 위치를 기록하면 순간 이동으로 바로 돌아올 수 있어요.',
    '세계 지도는 지역들이 어떻게 이어지는지 보여 줘요. 가 본 지역만 탐험할 수 있어요.',
  ],
  nextStep: '다음',
  npc: 'NPC',
  players: '다른 플레이어',
  prevStep: '이전',
  quest: '퀘스트',
  questsEmpty: '진행 중인 퀘스트가 없어요',
  removeConfirm: '이 퀘스트를 포기하시겠습니까?',
  returnTo: '보고 대상',
  rewards: '보상',
  stopAutoWalk: '중지',
  unlockHint: createTemplate('Lv.{1}에 모험 모드가 개방됩니다'),
  wiki: {
    empty: '일치하는 항목이 없어요',
    label: '도움말',
    transfer: '순간 이동',
    travel: '이동',
  },
  worldMap: {
    desc: '주요 지역들이 어떻게 이어지는지 보여 줘요. 이동은 각 지역 안에서 할 수 있어요.',
    label: '세계 지도',
    regionNotVisited: '아직 가 보지 않은 지역이라 상세 지도를 볼 수 없어요.',
  },
};
