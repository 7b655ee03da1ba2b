import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Ebenen heute',
  helpTips: [
    'Verlies, Hilfsmittel und Angebote im Shop beginnen jeden Tag von vorn.',
    'Deine höchste Ebene bleibt bestehen: Jeder Tag beginnt 15 Ebenen darunter.',
  ],
  lineup: 'Wähle deine Helden',
  lineupTip: 'Wähle bis zu sechs Helden für heute.',
  shopTip: 'Tippe auf die Einsame-Verlies-Münze, um ein zufälliges Angebot aufzufüllen.',
  supply: {
    16: 'Auffüllen',
    17: 'Energie auffüllen',
    18: 'LP auffüllen',
    19: 'Boss vergiften',
  },
};
