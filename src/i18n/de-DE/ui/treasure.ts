import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: 'Angriffsbelohnung',
  bossGain: 'Bossbelohnung',
  empty: 'Derzeit kein Schatz-Lord verfügbar',
  helpTips: [
    'Du siehst Schatz-Lords, die Freunde und Gildenmitglieder entdeckt haben',
    'Angriffe auf Schatz-Lords bringen Punkte; nach Punkten richten sich die wöchentlichen Belohnungen',
    'Für [item:10017] beschwörst du sofort einen Schatz-Lord, ohne einen Suchversuch zu verbrauchen',
  ],
  hunt: 'Suche',
  killGain: 'Tötungsbelohnung',
  ownerGain: 'Entdeckerbelohnung',
  ownerGainTip: 'Ist der Boss besiegt, erhält der Entdecker seine Belohnung per Post',
  regenTime: 'Nächster Versuch',
  skipBattle: 'Kampf überspringen',
  summon: 'Beschwören',
  summonBossTip: 'Für [item:10017] beschwörst du einen Schatz-Lord direkt, ohne Suchversuche zu verbrauchen',
};
