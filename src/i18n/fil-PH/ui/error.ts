/*
 * Pairs a short reason with a longer description for forbidden, missing and failed pages.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * pageUnknown asks the player to log in again.
 */
export const error: typeof english.error = {
  page403: {
    description: 'Wala kang pahintulot na tingnan ito.',
    reason: 'Bawal Pumasok',
  },
  page404: {
    description: 'Wala ang page na ito.',
    reason: 'Hindi Nahanap ang Page',
  },
  pageUnknown: {
    description: 'Paumanhin, nagka-system error ang app. Mag-login muli.',
    reason: 'System error',
  },
  returnToMainCity: 'Bumalik',
};
