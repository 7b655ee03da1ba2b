/*
 * Contains the Romanian summoning texts, including the rules for themed summons and voting. The
 * help texts are arrays, so their order is part of the content.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

/**
 * `button` compares its argument with 1 and sends everything else to `other`, so 10 shows "×10",
 * but so would 5. The point values are written into the tips: two diamond and three seer summons
 * make 2 × 30 + 3 × 2 = 66 points. The 30 also appears in `diamondSummonTip`, so change both
 * together.
 */
export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Invocă ×1} other {Invocă ×10}}'),
  diamondSummon: 'Invocare cu diamante',
  diamondSummonTip: 'Invoci un erou de 5 stele și primești 30 de puncte?',
  free: 'Gratuit',
  helpTips: [
    'Invocarea obișnuită este gratuită la fiecare 8 ore, cea avansată o dată pe zi.',
    'Fiecare invocare aduce și fragmente de invocare. Adună destule pentru a chema un erou de 5 stele.',
  ],
  normal: 'Invocă',
  point: {
    diamond: 'Invocări cu diamante',
    premium: 'Invocări avansate',
    seer: 'Invocări de văzător',
    total: 'Puncte',
  },
  seer: 'Văzător',
  seerHelpTips: [
    'Invocările de văzător cheamă eroi din facțiunea aleasă.',
    'Cheltuie Relicve de văzător pe eroi în Magazinul Invocare.',
  ],
  skip: 'Sari',
  themed: 'Tematică',
  themedClaimTips: 'După ce revendici o recompensă, punctele se șterg la sfârșitul numărătorii.',
  themedHelpTips: [
    'Fiecare invocare cu diamante oferă un erou de 5 stele și 30 de puncte.',
    'Fiecare invocare avansată aduce 1 punct.',
    'Fiecare invocare de văzător aduce 2 puncte.',
    'Schimbul unui erou costă cât în Magazinul Invocare.',
    'Eroii de Lumină și Umbră se schimbă doar între ei, la fel și cei din celelalte facțiuni.',
  ],
  vote: 'Votează',
  voteHelpTips: [
    'Ai un vot gratuit pe zi.',
    'Un vot plătit cu diamante valorează 10.',
    'Eroul cu cele mai multe voturi va fi următorul în prim-plan.',
  ],
  votes: 'Voturi',
};
