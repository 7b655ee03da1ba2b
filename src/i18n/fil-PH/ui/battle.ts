import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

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
    apply: 'naglalapat',
    buffGain: 'nakakakuha',
    damageUnit: ' pinsala',
    deals: 'nagdudulot',
    energyUnit: ' enerhiya',
    gain: 'nakakakuha',
    healUnit: ' HP',
    label: 'Talaan ng Laban',
    receive: 'tumanggap',
    reduce: 'nawawalan',
    restore: 'nagbabalik',
    round: createTemplate('Ronda {1}'),
    to: 'kay',
    use: 'gumagamit',
  },
  next: 'Susunod',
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
