/*
 * Holds the German name and background story of two world bosses, keyed by number and typed
 * against the English table.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * The name is written out again inside the first story, so renaming that boss means editing both
 * strings.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Nebelweber · Morzar',
    desc: 'Nebelweber · Morzar haust dort, wo der Sumpf die Straße verschlungen hat. Aus Atem und den Stimmen Ertrunkener spinnt er einen Nebel, in dem sich ganze Heere verirrten. Läuten die Glocken der Grenzorte ohne Wind, ist er näher gekommen.',
  },
  2: {
    name: 'Verwelktes Herz · Barluk',
    desc: 'Barluk war einst der Hüter des ältesten Hains, bis die Äxte kamen und sein Herz verdorrte. Nun zieht der Riese in der Dämmerung durchs Land, und wo er ruht, wächst hundert Jahre lang nichts. Manche sagen, er suche noch immer den Samen, den er beschützen sollte.',
  },
};
