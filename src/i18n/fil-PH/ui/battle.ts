import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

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
    addBuff: createTemplate('{target} ay nakakuha ng {buff}'),
    castBuff: createTemplate('{actor} ay gumamit ng {skill}, kaya nakakuha si {target} ng {buff}'),
    damage: createTemplate('{actor} ay gumamit ng {skill} kay {target} at nagdulot ng {value} pinsala'),
    decHealth: createTemplate('{target} ay tumanggap ng {value} pinsala'),
    gainEnergy: createTemplate('{target} ay nakakuha ng {value} enerhiya'),
    heal: createTemplate('{actor} ay gumamit ng {skill} kay {target} at nagbalik ng {value} HP'),
    label: 'Talaan ng Laban',
    loseEnergy: createTemplate('{target} ay nawalan ng {value} enerhiya'),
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
