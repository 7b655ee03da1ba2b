import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('antes {1}'),
  general: {
    freeTimes: 'Grátis',
  },
  gold: {
    vipBonusTips: 'Os valores incluem seu bônus VIP',
  },
  limit: 'Limite',
  purchase: 'Comprar',
  soldOut: 'Esgotado',
  tabs: {
    0: 'Ouro',
    1: 'Geral',
    2: 'Diária',
    3: 'Arena',
    4: 'Expedição',
    5: 'Guilda',
    6: 'Heróis',
    7: 'Roda',
    8: 'Invocação',
    9: 'Passe',
  },
};
