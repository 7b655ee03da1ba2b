/*
 * Texts for the battle screen, its result, statistics and log.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates use named fields, so Chinese word order can place the target before the effect.
 * addBuff has no actor, while castBuff needs actor, skill, target and buff. attackBonus supplies
 * the plus sign but no percent sign, so a percentage must bring its own.
 */
export const battle: typeof english.battle = {
  artifactTip: '未裝備神器',
  audio: {
    mute: '關閉戰鬥音樂與音效',
    unmute: '開啟戰鬥音樂與音效',
  },
  auto: '自動',
  autoStop: '停止',
  back: '後排',
  berserk: {
    attackBonus: createTemplate('攻擊+{1}'),
    label: '狂暴',
  },
  block: '格擋',
  defeat: '戰鬥失敗',
  front: '前排',
  log: {
    addBuff: createTemplate('{target}獲得{buff}'),
    castBuff: createTemplate('{actor}使用{skill}，使{target}獲得{buff}'),
    damage: createTemplate('{actor}使用{skill}，對{target}造成{value}點傷害'),
    decHealth: createTemplate('{target}受到{value}點傷害'),
    gainEnergy: createTemplate('{target}獲得{value}點能量'),
    heal: createTemplate('{actor}使用{skill}，為{target}恢復{value}點生命'),
    label: '戰鬥日誌',
    loseEnergy: createTemplate('{target}失去{value}點能量'),
    round: createTemplate('第{1}回合'),
  },
  next: '下一場',
  rerun: '再看一次',
  sceneAnimation: {
    disable: '關閉戰鬥場景動畫',
    enable: '開啟戰鬥場景動畫',
  },
  skip: '跳到結尾',
  stat: {
    attack: '攻擊',
    damage: '傷害',
    defend: '防禦',
    heal: '治療',
    label: '戰鬥統計',
  },
  timeUp: '回合已用盡',
  title: '戰鬥',
  victory: '戰鬥勝利',
};
