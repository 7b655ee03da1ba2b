/*
 * Contains the Filipino text for the battle screen: playback controls, sound and animation
 * switches, unit rows, results, statistics and the battle log. Log lines are templates with named
 * gaps because one sentence may need an actor, a skill, a target and an amount.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Names follow the markers "si" and "kay", which Filipino uses before personal names, so actor and
 * target should be filled with bare names. In berserk.attackBonus no percent sign is added: 20%
 * must be passed with its sign to read "+20% ATK".
 */
export const battle: typeof english.battle = {
  artifactTip: 'Walang Suot na Artefak',
  audio: {
    mute: 'I-mute ang musika at sound effects ng laban',
    unmute: 'Buksan ang musika at sound effects ng laban',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Likod',
  berserk: {
    attackBonus: createTemplate('+{1} ATK'),
    label: 'Berserk',
  },
  block: 'Block',
  defeat: 'Talo',
  front: 'Harap',
  log: {
    addBuff: createTemplate('Nakakuha si {target} ng {buff}'),
    castBuff: createTemplate('Gumamit si {actor} ng {skill}, kaya nakakuha si {target} ng {buff}'),
    damage: createTemplate('Gumamit si {actor} ng {skill} kay {target} at nagdulot ng {value} na pinsala'),
    decHealth: createTemplate('Tumanggap si {target} ng {value} na pinsala'),
    gainEnergy: createTemplate('Nakakuha si {target} ng {value} na enerhiya'),
    heal: createTemplate('Gumamit si {actor} ng {skill} kay {target} at nagbalik ng {value} na HP'),
    label: 'Talaan ng Laban',
    loseEnergy: createTemplate('Nawalan si {target} ng {value} na enerhiya'),
    round: createTemplate('Round {1}'),
  },
  next: 'Sunod',
  rerun: 'Panoorin Muli',
  sceneAnimation: {
    disable: 'Isara ang animasyon ng laban',
    enable: 'Buksan ang animasyon ng laban',
  },
  skip: 'Laktawan Hanggang Dulo',
  stat: {
    attack: 'Atake',
    damage: 'Pinsala',
    defend: 'Depensa',
    heal: 'Paggaling',
    label: 'Stats ng Laban',
  },
  timeUp: 'Wala nang susunod na round',
  title: 'Laban',
  victory: 'Panalo',
};
