import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Pisos de hoy',
  helpTips: [
    'La mazmorra, sus objetos y su tienda se reinician cada día.',
    'Se recuerda tu piso más alto: cada día empiezas 15 pisos más abajo.',
  ],
  lineup: 'Elige a tus héroes',
  lineupTip: 'Elige hasta seis héroes para el desafío de hoy.',
  shopTip: 'Toca la moneda solitaria para reponer una oferta al azar.',
  supply: {
    16: 'Reponer',
    17: 'Recuperar energía',
    18: 'Recuperar PV',
    19: 'Envenenar al jefe',
  },
};
