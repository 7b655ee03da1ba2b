/*
 * Contains the Korean texts for the battle screen, its log and its statistics.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates use named values, so Korean can put the target before the amount. A colon follows
 * the leading name because a subject particle would depend on the name's last letter; "에게" fits
 * after any name. With a value of 50, decHealth gives the target's name and "50 피해를 받음".
 */
export const battle: typeof english.battle = {
  artifactTip: '장착한 신기 없음',
  audio: {
    mute: '전투 음악과 효과음 끄기',
    unmute: '전투 음악과 효과음 켜기',
  },
  auto: '자동',
  autoStop: '중지',
  back: '후열',
  berserk: {
    attackBonus: createTemplate('공격 +{1}'),
    label: '광폭화',
  },
  block: '막기',
  defeat: '패배',
  front: '전열',
  log: {
    addBuff: createTemplate('{target}: {buff} 획득'),
    castBuff: createTemplate('{actor}: {skill} 사용, {target}에게 {buff} 부여'),
    damage: createTemplate('{actor}: {skill} 사용, {target}에게 {value} 피해'),
    decHealth: createTemplate('{target}: {value} 피해를 받음'),
    gainEnergy: createTemplate('{target}: 분노 {value} 획득'),
    heal: createTemplate('{actor}: {skill} 사용, {target}의 생명력 {value} 회복'),
    label: '전투 기록',
    loseEnergy: createTemplate('{target}: 분노 {value} 감소'),
    round: createTemplate('{1}라운드'),
  },
  next: '다음',
  rerun: '다시 보기',
  sceneAnimation: {
    disable: '전투 장면 연출 끄기',
    enable: '전투 장면 연출 켜기',
  },
  skip: '끝으로 건너뛰기',
  stat: {
    attack: '공격',
    damage: '피해',
    defend: '방어',
    heal: '치료',
    label: '전투 통계',
  },
  timeUp: '남은 라운드가 없어요',
  title: '전투',
  victory: '승리',
};
