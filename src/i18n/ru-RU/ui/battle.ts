/*
 * Holds the Russian battle texts: controls, outcome, statistics and the battle log. Log lines use
 * named arguments such as {actor} and {target}, so their order in the sentence is free to differ
 * between languages.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log names appear as the subject of a verb or inside quotes, so they need no case endings. damage
 * names the actor and skill, whereas decHealth reports a loss with no source: a target losing 120
 * reads "{target} получает 120 урона" with the name filled in.
 */
export const battle: typeof english.battle = {
  artifactTip: 'Артефакт не выбран',
  audio: {
    mute: 'Выключить музыку и звуки боя',
    unmute: 'Включить музыку и звуки боя',
  },
  auto: 'Авто',
  autoStop: 'Стоп',
  back: 'Задний',
  berserk: {
    attackBonus: createTemplate('АТК +{1}'),
    label: 'Ярость',
  },
  block: 'Блок',
  defeat: 'Поражение',
  front: 'Передний',
  log: {
    addBuff: createTemplate('{target} получает «{buff}»'),
    castBuff: createTemplate('{actor} применяет «{skill}»: {target} получает «{buff}»'),
    damage: createTemplate('{actor} применяет «{skill}»: {target} получает {value} урона'),
    decHealth: createTemplate('{target} получает {value} урона'),
    gainEnergy: createTemplate('{target} получает {value} энергии'),
    heal: createTemplate('{actor} применяет «{skill}»: {target} восстанавливает {value} ОЗ'),
    label: 'Журнал боя',
    loseEnergy: createTemplate('{target} теряет {value} энергии'),
    round: createTemplate('Раунд {1}'),
  },
  next: 'Далее',
  rerun: 'Смотреть снова',
  sceneAnimation: {
    disable: 'Выключить анимацию боя',
    enable: 'Включить анимацию боя',
  },
  skip: 'В конец боя',
  stat: {
    attack: 'Атака',
    damage: 'Урон',
    defend: 'Защита',
    heal: 'Исцеление',
    label: 'Статистика боя',
  },
  timeUp: 'Раунды закончились',
  title: 'Бой',
  victory: 'Победа',
};
