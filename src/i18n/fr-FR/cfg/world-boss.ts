/*
 * Gives the French name and story of the world bosses, keyed by number and checked against the
 * English table's type.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * Each name joins a title and a proper name with " · "; the description repeats both, so change
 * them together.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Tisseur de Brume · Morzar',
    desc: "Le Tisseur de Brume Morzar habite là où le marais a englouti la route. Avec son souffle et la voix des noyés, il file un brouillard où des armées entières se sont perdues. Quand les cloches des villages de la frontière sonnent sans vent, c'est qu'il s'est rapproché.",
  },
  2: {
    name: 'Cœur Flétri · Barluk',
    desc: "Barluk veillait jadis sur le plus vieux des bosquets, jusqu'à ce que viennent les haches et que son cœur se dessèche. À présent, le géant parcourt le pays au crépuscule, et là où il se repose, rien ne pousse pendant cent ans. On dit qu'il cherche encore la graine qu'il devait protéger.",
  },
};
