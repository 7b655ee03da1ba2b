/*
 * Polish wording for hero summoning, themed points and voting. The help texts are arrays whose
 * order is the reading order, while the summon button is a template that picks its wording from
 * the value passed in.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

/**
 * In button, the first 1 names the argument and the second is the value to match: passing 1 gives
 * "Przyzwij ×1", and any other value, even 5, gives "Przyzwij ×10". The 30 points per diamond
 * summon are written in both diamondSummonTip and themedHelpTips, so change them together.
 */
export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Przyzwij ×1} other {Przyzwij ×10}}'),
  diamondSummon: 'Przyzwanie za diamenty',
  diamondSummonTip: 'Przyzwać jednego bohatera 5★ i zdobyć 30 punktów?',
  free: 'Za darmo',
  helpTips: [
    'Zwykłe przyzwanie jest darmowe co 8 godzin, a przyzwanie premium raz dziennie.',
    'Każde przyzwanie daje też odłamki przyzwania. Uzbieraj ich dość, a przyzwiesz bohatera 5★.',
  ],
  normal: 'Przyzwij',
  point: {
    diamond: 'Przyzwania za diamenty',
    premium: 'Przyzwania premium',
    seer: 'Przyzwania proroka',
    total: 'Punkty',
  },
  seer: 'Prorok',
  seerHelpTips: [
    'Przyzwanie proroka wzywa bohaterów wybranej frakcji.',
    'Wymieniaj Relikty proroka na bohaterów w Sklepie przyzwań.',
  ],
  skip: 'Pomiń',
  themed: 'Temat',
  themedClaimTips: 'Po odebraniu nagrody twoje punkty zostaną wyzerowane z końcem odliczania.',
  themedHelpTips: [
    'Każde przyzwanie za diamenty daje bohatera 5★ i 30 punktów.',
    'Każde przyzwanie premium daje 1 punkt.',
    'Każde przyzwanie proroka daje 2 punkty.',
    'Wymiana bohatera kosztuje tyle samo co w Sklepie przyzwań.',
    'Bohaterów światła i cienia można wymieniać tylko między sobą, podobnie jak bohaterów pozostałych frakcji.',
  ],
  vote: 'Głosuj',
  voteHelpTips: [
    'Masz jeden darmowy głos dziennie.',
    'Głos opłacony diamentami liczy się jako 10.',
    'Bohater z największą liczbą głosów będzie następnym wyróżnionym.',
  ],
  votes: 'Głosy',
};
