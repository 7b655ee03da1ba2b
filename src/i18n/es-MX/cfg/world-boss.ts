/*
 * Holds the Spanish name and story text of the two world bosses, keyed by number.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * The descriptions repeat the names as plain text, in full for boss 1 and as "Barluk" alone for
 * boss 2, so a rename has to be made in both fields.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Tejedor de Niebla · Morzar',
    desc: 'El Tejedor de Niebla · Morzar habita donde el pantano se tragó el camino. Con aliento y voces ahogadas teje una bruma en la que ejércitos enteros perdieron el rumbo. Cuando las campanas de los pueblos fronterizos suenan sin viento, es que se ha acercado.',
  },
  2: {
    name: 'Corazón Marchito · Barluk',
    desc: 'Barluk fue el guardián de la arboleda más antigua, hasta que llegaron las hachas y su corazón se secó. Ahora el gigante recorre la tierra al anochecer, y donde descansa no crece nada en cien años. Hay quien dice que aún busca la semilla que debía proteger.',
  },
};
