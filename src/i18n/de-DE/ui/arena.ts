/*
 * Provides the German texts of the arena screens, with separate help lists for the arena itself
 * and for the hub that leads to both arenas.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * hubHelpTips quotes "Freie Arena", which is also soloName; rename them together.
 */
export const arena: typeof english.arena = {
  attack: 'Angriff',
  buyTickets: 'Tickets kaufen',
  dailyRewards: 'Täglich',
  defend: 'Verteidigen',
  freeTimes: 'Gratis',
  helpTips: [
    'Lege vor dem Beitritt zur Saison eine Verteidigungsaufstellung fest.',
    'Gewonnene Angriffe bringen Punkte und Belohnungen. Die Ranglisten des Tages und der Saison bringen weitere.',
    'Jeden Tag hast du einige kostenlose Herausforderungen. Weitere Versuche gibt es für Diamanten.',
  ],
  hubHelpTips: [
    'Wähle die Freie Arena für Ranglistenkämpfe allein oder die Team-Arena für Kämpfe zu dritt.',
    'Beide Arenen teilen sich Saison, Tickets und den Arena-Shop.',
  ],
  replays: 'Aufzeichnungen',
  resultTitle: 'Ergebnis',
  score: 'Punkte',
  seasonRewards: 'Saison',
  skipBattle: 'Kampf überspringen',
  soloName: 'Freie Arena',
};
