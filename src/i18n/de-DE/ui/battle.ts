/*
 * Supplies German texts for the battle screen, from its controls and statistics to the battle log.
 * Log lines are templates filled per event, mostly with named arguments.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Paired toggle texts name the action a press performs, not the current state. In the log,
 * "verliert" and "erleidet" already express the loss, so value should be passed without a minus
 * sign; likewise attackBonus prints its own plus.
 */
export const battle: typeof english.battle = {
  artifactTip: 'Kein Artefakt angelegt',
  audio: {
    mute: 'Musik und Geräusche im Kampf stummschalten',
    unmute: 'Kampfmusik und Soundeffekte aktivieren',
  },
  auto: 'Auto',
  autoStop: 'Stopp',
  back: 'Hinten',
  berserk: {
    attackBonus: createTemplate('Angriff +{1}'),
    label: 'Raserei',
  },
  block: 'Blocken',
  defeat: 'Niederlage',
  front: 'Vorn',
  log: {
    addBuff: createTemplate('{target} erhält {buff}'),
    castBuff: createTemplate('{actor} nutzt {skill}, {target} erhält {buff}'),
    damage: createTemplate('{actor} nutzt {skill} bei {target} und verursacht {value} Schaden'),
    decHealth: createTemplate('{target} erleidet {value} Schaden'),
    gainEnergy: createTemplate('{target} erhält {value} Energie'),
    heal: createTemplate('{actor} nutzt {skill} bei {target} und heilt {value} LP'),
    label: 'Kampfprotokoll',
    loseEnergy: createTemplate('{target} verliert {value} Energie'),
    round: createTemplate('Runde {1}'),
  },
  next: 'Weiter',
  rerun: 'Noch einmal ansehen',
  sceneAnimation: {
    disable: 'Kampfszene nicht animieren',
    enable: 'Kampfszene animieren',
  },
  skip: 'Zum Ende springen',
  stat: {
    attack: 'Angriff',
    damage: 'Schaden',
    defend: 'Verteidigung',
    heal: 'Heilung',
    label: 'Kampfstatistik',
  },
  timeUp: 'Keine Runden mehr',
  title: 'Kampf',
  victory: 'Sieg',
};
