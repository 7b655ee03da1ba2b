/*
 * Holds the Polish text for the battle view: playback controls, the combat log, statistics and the
 * outcome. Log lines are templates filled from a battle event, while the controls are fixed
 * strings.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates use named values, so a translation may reorder them freely. damage names the actor
 * and skill; decHealth has neither, so target "X" and value 120 give just "X otrzymuje 120
 * obrażeń". berserk.attackBonus adds the plus sign but no unit.
 */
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
    addBuff: createTemplate('{target} otrzymuje „{buff}”'),
    castBuff: createTemplate('{actor} używa „{skill}”: {target} otrzymuje „{buff}”'),
    damage: createTemplate('{actor} używa „{skill}”: {target} otrzymuje {value} obrażeń'),
    decHealth: createTemplate('{target} otrzymuje {value} obrażeń'),
    gainEnergy: createTemplate('{target} otrzymuje {value} energii'),
    heal: createTemplate('{actor} używa „{skill}”: {target} odzyskuje {value} HP'),
    label: 'Dziennik walki',
    loseEnergy: createTemplate('{target} traci {value} energii'),
    round: createTemplate('Tura {1}'),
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
  timeUp: 'Koniec tur',
  title: 'Walka',
  victory: 'Zwycięstwo',
};
