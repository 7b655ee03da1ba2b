/*
 * Lists the Romanian texts of a daily dungeon whose supplies are looked up by number.
 */
import type * as english from '@/i18n/en-US/ui/solitary';

/**
 * The second tip spells out the 15-floor drop: a best floor of 40 means starting at 25.
 */
export const solitary: typeof english.solitary = {
  dailyStage: 'Etaje azi',
  helpTips: [
    'Temnița, obiectele ei și stocul magazinului se resetează zilnic.',
    'Cel mai înalt etaj se reține: fiecare zi începe cu 15 etaje mai jos.',
  ],
  lineup: 'Alege-ți eroii',
  lineupTip: 'Alege până la șase eroi pentru provocarea de azi.',
  shopTip: 'Atinge Moneda solitară pentru a reumple o ofertă aleatorie.',
  supply: {
    16: 'Reumple',
    17: 'Reface energia',
    18: 'Reface PV',
    19: 'Otrăvește boss-ul',
  },
};
