import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'Brak artefaktu',
  audio: {
    mute: 'Wycisz muzykę i dźwięki walki',
    unmute: 'Włącz muzykę i dźwięki walki',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Tył',
  berserk: {
    attackBonus: createTemplate('Atak +{1}'),
    label: 'Szał',
  },
  block: 'Blok',
  defeat: 'Porażka',
  front: 'Przód',
  log: {
    apply: 'nakłada',
    buffGain: 'otrzymuje',
    damageUnit: ' obrażeń',
    deals: 'zadaje',
    energyUnit: ' energii',
    gain: 'otrzymuje',
    healUnit: ' PŻ',
    label: 'Dziennik walki',
    receive: 'otrzymuje',
    reduce: 'traci',
    restore: 'przywraca',
    round: createTemplate('Runda {1}'),
    to: 'na',
    use: 'używa',
  },
  next: 'Dalej',
  rerun: 'Obejrzyj ponownie',
  sceneAnimation: {
    disable: 'Wyłącz animacje walki',
    enable: 'Włącz animacje walki',
  },
  skip: 'Przejdź do końca',
  stat: {
    attack: 'Atak',
    damage: 'Obrażenia',
    defend: 'Obrona',
    heal: 'Leczenie',
    label: 'Statystyki walki',
  },
  timeUp: 'Koniec rund',
  title: 'Walka',
  victory: 'Zwycięstwo',
};
