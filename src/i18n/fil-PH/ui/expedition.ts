/*
 * Holds Filipino text for expedition help, battle skipping and three kinds of supply.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * The numeric supply keys are lookup values, so do not renumber them.
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'Pumili ng hirap, saka tapusin ang mga node ng expedition para sa reward.',
    'Gumamit ng supply para ibalik ang energy, HP, o buhayin ang bumagsak na bayani.',
  ],
  skipBattle: 'Laktawan ang Laban',
  supply: {
    6: 'I-restore ang Energy',
    7: 'I-restore ang HP',
    8: 'Buhayin ang bayani',
  },
};
