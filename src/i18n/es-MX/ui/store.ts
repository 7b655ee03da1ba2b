import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('antes {1}'),
  general: {
    freeTimes: 'Gratis',
  },
  gold: {
    vipBonusTips: 'Las cantidades incluyen tu bono VIP',
  },
  limit: 'Límite',
  purchase: 'Comprar',
  soldOut: 'Agotado',
  tabs: {
    0: 'Oro',
    1: 'General',
    2: 'Diaria',
    3: 'Arena',
    4: 'Expedición',
    5: 'Gremio',
    6: 'Héroe',
    7: 'Ruleta',
    8: 'Invocación',
    9: 'Pase de batalla',
  },
};
