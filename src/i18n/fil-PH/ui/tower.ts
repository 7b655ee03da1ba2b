import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    'May reward ang bawat palapag na matatapos mo, at kayamanan ang bawat ikalima.',
    'Bumabalik ang isang attempt bawat 30 minuto.',
  ],
  regenTime: 'Susunod na Attempt',
  replays: 'Mga Replay',
  replaysEmpty: 'Wala pang replay ng palapag na ito',
  watch: 'Panoorin',
  times: 'Mga Attempt',
};
