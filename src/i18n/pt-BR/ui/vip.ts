import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Benefícios VIP',
  maxLevel: 'Nível VIP máximo atingido',
  next: 'Próximo nível',
  previous: 'Nível anterior',
  title: createTemplate('Benefícios VIP nível {1}'),
  upgradeExp: 'EXP para o próximo nível',
};
