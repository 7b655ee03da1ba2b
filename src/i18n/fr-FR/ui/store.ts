import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/store';

export const store: typeof english.store = {
  before: createTemplate('avant {1}'),
  general: {
    freeTimes: 'Gratuit',
  },
  gold: {
    vipBonusTips: 'Quantités avec votre bonus VIP',
  },
  limit: 'Limite',
  purchase: 'Acheter',
  soldOut: 'Épuisé',
  tabs: {
    0: 'Or',
    1: 'Général',
    2: 'Du jour',
    3: 'Arène',
    4: 'Expédition',
    5: 'Guilde',
    6: 'Héros',
    7: 'Roue',
    8: 'Invocation',
    9: 'Passe',
  },
};
