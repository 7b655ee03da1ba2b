import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Mabilis na Kuha',
  claimHint: 'Laktawan ang laban at kumuha ng isang reward. Gagamit ng 1 attempt.',
  matchHint:
    'Doble ang reward kapag nanalo; walang nababawas na attempt kapag natalo. Katulad ng Combat Power mo ang mga kalaban.',
  skipBattle: 'Laktawan ang Laban',
  trialExp: 'Pagsubok sa EXP',
  trialGold: 'Pagsubok sa Ginto',
  trialHero: 'Pagsubok sa Bayani',
};
