/*
 * Holds the Polish name and background story of two world bosses, keyed by boss id.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * The first story repeats the boss's full name and the second its short form, so renaming a boss
 * means editing both fields.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Tkacz Mgły · Morzar',
    desc: 'Tkacz Mgły · Morzar mieszka tam, gdzie bagno pochłonęło drogę. Z oddechu i głosów topielców przędzie mgłę, w której gubiły się całe armie. Gdy dzwony przygranicznych miast biją bez wiatru, znaczy to, że podszedł bliżej.',
  },
  2: {
    name: 'Zwiędłe Serce · Barluk',
    desc: 'Barluk strzegł niegdyś najstarszego gaju, aż przyszły topory i wyschło mu serce. Teraz olbrzym błąka się o zmierzchu po kraju, a tam, gdzie spocznie, przez sto lat nic nie rośnie. Mówią, że wciąż szuka nasienia, które miał chronić.',
  },
};
