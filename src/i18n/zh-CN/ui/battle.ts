/*
 * Chinese texts for the battle view: controls, result, statistics and log lines.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * The damage and heal log lines name the actor and skill, whereas decHealth, addBuff and the
 * energy lines need just the target and its change. Placeholders are named, so their order can
 * differ between languages. For example, decHealth with value 50 ends in 受到50点伤害.
 */
export const battle: typeof english.battle = {
  artifactTip: '未装备神器',
  audio: {
    mute: '关闭战斗音乐与音效',
    unmute: '开启战斗音乐与音效',
  },
  auto: '自动',
  autoStop: '停止',
  back: '后排',
  berserk: {
    attackBonus: createTemplate('攻击+{1}'),
    label: '狂暴',
  },
  block: '格挡',
  defeat: '战斗失败',
  front: '前排',
  log: {
    addBuff: createTemplate('{target}获得{buff}'),
    castBuff: createTemplate('{actor}使用{skill}，使{target}获得{buff}'),
    damage: createTemplate('{actor}使用{skill}，对{target}造成{value}点伤害'),
    decHealth: createTemplate('{target}受到{value}点伤害'),
    gainEnergy: createTemplate('{target}获得{value}点能量'),
    heal: createTemplate('{actor}使用{skill}，为{target}恢复{value}点生命'),
    label: '战斗日志',
    loseEnergy: createTemplate('{target}失去{value}点能量'),
    round: createTemplate('第{1}回合'),
  },
  next: '下一场',
  rerun: '再看一遍',
  sceneAnimation: {
    disable: '关闭战斗场景动画',
    enable: '开启战斗场景动画',
  },
  skip: '跳到结尾',
  stat: {
    attack: '攻击',
    damage: '伤害',
    defend: '防御',
    heal: '治疗',
    label: '战斗统计',
  },
  timeUp: '回合已耗尽',
  title: '战斗',
  victory: '战斗胜利',
};
