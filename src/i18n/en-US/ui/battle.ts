import { createTemplate } from '@/i18n-shared/template';

export const battle = {
  artifactTip: 'No Artifact Equipped',
  audio: {
    mute: 'Mute battle music and sound effects',
    unmute: 'Enable battle music and sound effects',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Back',
  berserk: {
    attackBonus: createTemplate('ATK +{1}'),
    label: 'Berserk',
  },
  block: 'Block',
  defeat: 'Defeat',
  front: 'Front',
  log: {
    addBuff: createTemplate('{target} gains {buff}'),
    castBuff: createTemplate('{actor} uses {skill} applies {target} gains {buff}'),
    damage: createTemplate('{actor} uses {skill} to {target} deals {value} damage'),
    decHealth: createTemplate('{target} takes {value} damage'),
    gainEnergy: createTemplate('{target} gains +{value} energy'),
    heal: createTemplate('{actor} uses {skill} to {target} restores {value} HP'),
    label: 'Battle Log',
    loseEnergy: createTemplate('{target} loses {value} energy'),
    round: createTemplate('Round {1}'),
  },
  next: 'Next',
  rerun: 'Watch Again',
  sceneAnimation: {
    disable: 'Disable battle scene animation',
    enable: 'Enable battle scene animation',
  },
  skip: 'Skip to the End',
  stat: {
    attack: 'Attack',
    damage: 'Damage',
    defend: 'Defend',
    heal: 'Healing',
    label: 'Battle Stats',
  },
  timeUp: 'No more rounds',
  title: 'Battle',
  victory: 'Victory',
};
