import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

export const battle: typeof english.battle = {
  artifactTip: '神器未装備',
  audio: {
    mute: '戦闘の音楽と効果音をオフにする',
    unmute: '戦闘の音楽と効果音をオンにする',
  },
  auto: 'オート',
  autoStop: '停止',
  back: '後列',
  berserk: {
    attackBonus: createTemplate('攻撃 +{1}'),
    label: '狂暴',
  },
  block: 'ガード',
  defeat: '敗北',
  front: '前列',
  log: {
    addBuff: createTemplate('{target}に{buff}が付与された'),
    castBuff: createTemplate('{actor}が{skill}を使用、{target}に{buff}を付与'),
    damage: createTemplate('{actor}が{skill}を使用、{target}に{value}のダメージ'),
    decHealth: createTemplate('{target}に{value}のダメージ'),
    gainEnergy: createTemplate('{target}の怒気が{value}増加'),
    heal: createTemplate('{actor}が{skill}を使用、{target}のHPが{value}回復'),
    label: '戦闘ログ',
    loseEnergy: createTemplate('{target}の怒気が{value}減少'),
    round: createTemplate('第{1}ターン'),
  },
  next: '次へ',
  rerun: 'もう一度見る',
  sceneAnimation: {
    disable: '戦闘シーンの演出をオフにする',
    enable: '戦闘シーンの演出をオンにする',
  },
  skip: '最後までスキップ',
  stat: {
    attack: '攻撃',
    damage: 'ダメージ',
    defend: '防御',
    heal: '回復',
    label: '戦闘データ',
  },
  timeUp: 'ターン切れ',
  title: '戦闘',
  victory: '勝利',
};
