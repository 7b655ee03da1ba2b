import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    'Cada piso superado da recompensas, y cada quinto piso un tesoro.',
    'Recuperas un intento cada 30 minutos.',
  ],
  regenTime: 'Próximo intento',
  replays: 'Repeticiones',
  replaysEmpty: 'Aún no hay repeticiones de este piso',
  watch: 'Ver',
  times: 'Intentos',
};
