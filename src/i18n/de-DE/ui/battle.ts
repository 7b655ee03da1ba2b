import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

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
    apply: 'wirkt',
    buffGain: 'erhält',
    damageUnit: ' Schaden zu',
    deals: 'fügt',
    energyUnit: ' Energie',
    gain: 'erhält',
    healUnit: ' LP',
    label: 'Kampfprotokoll',
    receive: 'zieht sich',
    reduce: 'verliert',
    restore: 'regeneriert',
    round: createTemplate('Runde {1}'),
    to: 'auf',
    use: 'setzt ein:',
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
