import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {1× beschwören} other {10× beschwören}}'),
  diamondSummon: 'Diamantbeschwörung',
  diamondSummonTip: 'Einen 5-Sterne-Helden beschwören und 30 Punkte erhalten?',
  free: 'Kostenlos',
  helpTips: [
    'Grundbeschwörungen sind alle 8 Stunden kostenlos, Premium-Beschwörungen einmal am Tag.',
    'Jede Beschwörung bringt auch Beschwörungssplitter. Mit genug davon rufst du einen 5-Sterne-Helden.',
  ],
  normal: 'Beschwören',
  point: {
    diamond: 'Diamantbeschwörungen',
    premium: 'Premium-Beschwörungen',
    seer: 'Seherbeschwörungen',
    total: 'Punkte',
  },
  seer: 'Seher',
  seerHelpTips: [
    'Seherbeschwörungen rufen Helden der Fraktion, die du wählst.',
    'Tausche Seherrelikte im Beschwörungs-Shop gegen Helden.',
  ],
  skip: 'Überspringen',
  themed: 'Thema',
  themedClaimTips: 'Hast du eine Belohnung abgeholt, verfallen deine Punkte am Ende des Countdowns.',
  themedHelpTips: [
    'Jede Diamantbeschwörung bringt einen 5-Sterne-Helden und 30 Punkte.',
    'Jede Premium-Beschwörung bringt 1 Punkt.',
    'Jede Seherbeschwörung bringt 2 Punkte.',
    'Ein Heldentausch kostet so viel wie im Beschwörungs-Shop.',
    'Helden des Lichts und des Schattens lassen sich nur untereinander tauschen, die der anderen Fraktionen ebenso.',
  ],
  vote: 'Abstimmen',
  voteHelpTips: [
    'Du hast eine kostenlose Stimme am Tag.',
    'Eine mit Diamanten bezahlte Stimme zählt zehnfach.',
    'Der Held mit den meisten Stimmen kommt als Nächster.',
  ],
  votes: 'Stimmen',
};
