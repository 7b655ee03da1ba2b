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
    apply: 'applies',
    buffGain: 'gains',
    damageUnit: ' damage',
    deals: 'deals',
    energyUnit: ' energy',
    gain: 'gains',
    healUnit: ' HP',
    label: 'Battle Log',
    receive: 'takes',
    reduce: 'loses',
    restore: 'restores',
    round: createTemplate('Round {1}'),
    to: 'to',
    use: 'uses',
  },
  next: 'Next',
  sceneAnimation: {
    disable: 'Disable battle scene animation',
    enable: 'Enable battle scene animation',
  },
  stat: {
    attack: 'Attack',
    damage: 'Damage',
    defend: 'Defend',
    heal: 'Healing',
    label: 'Battle Stats',
  },
  title: 'Battle',
};
