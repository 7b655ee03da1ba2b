import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Resgate rápido',
  claimHint: 'Pula a batalha e resgata uma recompensa. Usa 1 tentativa.',
  matchHint:
    'Vença para dobrar as recompensas; derrotas não gastam tentativas. Os desafios escolhem formações de poder parecido.',
  skipBattle: 'Pular batalha',
  trialExp: 'Provação de EXP',
  trialGold: 'Provação de ouro',
  trialHero: 'Provação de herói',
};
