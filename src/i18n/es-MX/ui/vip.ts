import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Beneficios VIP',
  maxLevel: 'Nivel VIP máximo alcanzado',
  next: 'Nivel siguiente',
  previous: 'Nivel anterior',
  title: createTemplate('Privilegios VIP de nivel {1}'),
  upgradeExp: 'EXP para el siguiente nivel',
};
