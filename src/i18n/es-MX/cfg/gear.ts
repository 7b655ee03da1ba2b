/*
 * Lists the Spanish equipment names, grouped under numeric keys that each cover one kind of gear,
 * such as rings under 2 or shields under 16. Every key holds two comma-separated strings, the
 * first with 8 names and the second with 11. gearNames receives the whole structure and produces
 * the exported value. Because the names carry no ids of their own, a name is identified only by
 * its key, its list and its position in that list.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Keep the count and order of names when editing: dropping or inserting one shifts every later
 * name in the same string. The second lists run through the same themes in the same order under
 * all keys, so the fourth entry is the arcane one each time: 'Martillo de guerra arcano' under 1,
 * 'Anillo arcano' under 2, 'Escudo arcano' under 16. Names are written out in full because Spanish
 * adjectives agree with the noun, as in 'Capa rúnica', 'Casco rúnico' and 'Brazales rúnicos'. The
 * comma separates entries, so a name must not contain one. Keys jump from 4 to 11.
 */
export const gear = gearNames({
  1: [
    'Espada de novato, Cimitarra de hierro puro, Espada de hierro refinada, Bastón del errante, Bastón radiante, Bastón de batalla, Bastón cristalino, Bastón mágico',
    'Espada rúnica de guerra, Espada de guerra del guardián, Espada de guerra de obsidiana, Martillo de guerra arcano, Martillo de guerra de la esperanza, Hacha de guerra de luz oscura, Hacha de guerra de luz sagrada, Espada larga del vínculo espiritual, Espada larga de la gloria, Espada larga de luz púrpura, Espada larga del abismo',
  ],
  2: [
    'Anillo de novato, Anillo de cobre puro, Anillo refinado, Anillo dorado, Anillo mágico, Anillo de zafiro, Anillo de jade de maná, Anillo hechizado',
    'Anillo rúnico, Anillo del guardián, Anillo de obsidiana, Anillo arcano, Anillo de la esperanza, Anillo de luz oscura, Anillo de luz sagrada, Anillo del vínculo espiritual, Anillo de la gloria, Anillo de luz púrpura, Anillo del abismo',
  ],
  3: [
    'Casco de novato, Casco de hierro puro, Casco refinado, Casco del duelista, Casco del líder, Casco del explorador, Casco mágico, Casco hechizado',
    'Casco rúnico, Casco del guardián, Casco de obsidiana, Casco arcano, Casco de la esperanza, Casco de luz oscura, Casco de luz sagrada, Casco del vínculo espiritual, Casco de la gloria, Casco de luz púrpura, Casco del abismo',
  ],
  4: [
    'Peto de novato, Peto de hierro puro, Peto refinado, Peto del duelista, Peto del líder, Peto del explorador, Peto mágico, Peto hechizado',
    'Peto rúnico, Peto del guardián, Peto de obsidiana, Peto arcano, Peto de la esperanza, Peto de luz oscura, Peto de luz sagrada, Peto del vínculo espiritual, Peto de la gloria, Peto de luz púrpura, Peto del abismo',
  ],
  11: [
    'Cinturón de novato, Cinturón de cuero burdo, Cinturón endurecido, Cinturón de hierro, Cinturón de plata, Cinturón de oro, Faja esmeralda, Cinturón del soldado',
    'Cinturón rúnico, Cinturón del guardián, Cinturón de obsidiana, Cinturón arcano, Cinturón de la esperanza, Cinturón de luz oscura, Cinturón de luz sagrada, Cinturón del vínculo espiritual, Cinturón de la gloria, Cinturón de luz púrpura, Cinturón del abismo',
  ],
  12: [
    'Zapatos de cuero gastados, Botas de cuero burdo, Botas de marcha, Botas de hierro, Botas de cuero ligero, Botas de plata, Botas de oro, Botines del explorador',
    'Botas de guerra rúnicas, Botas de guerra del guardián, Botas de guerra de obsidiana, Botas de guerra arcanas, Botas de guerra de la esperanza, Botas de guerra de luz oscura, Botas de guerra de luz sagrada, Botas de guerra del vínculo espiritual, Botas de guerra de la gloria, Botas de guerra de luz púrpura, Botas de guerra del abismo',
  ],
  13: [
    'Capa de arpillera, Capa cortavientos, Capa de cuero grueso, Capa del explorador, Capa de seda, Capa noble, Capa sombría, Capa de batalla',
    'Capa rúnica, Capa del guardián, Capa de obsidiana, Capa arcana, Capa de la esperanza, Capa de luz oscura, Capa de luz sagrada, Capa del vínculo espiritual, Capa de la gloria, Capa de luz púrpura, Capa del abismo',
  ],
  14: [
    'Brazales de lino, Brazales burdos, Brazales endurecidos, Brazales de hierro, Brazales de bronce, Brazales de plata, Brazales de oro, Brazales reglamentarios',
    'Brazales rúnicos, Brazales del guardián, Brazales de obsidiana, Brazales arcanos, Brazales de la esperanza, Brazales de luz oscura, Brazales de luz sagrada, Brazales del vínculo espiritual, Brazales de la gloria, Brazales de luz púrpura, Brazales del abismo',
  ],
  15: [
    'Guantes de novato, Guantes de cuero, Guantes del cazador, Guantes de acero, Guantes del luchador, Guantes de plata, Guantes de oro, Guantes de élite',
    'Guantes rúnicos, Guantes del guardián, Guantes de obsidiana, Guantes arcanos, Guantes de la esperanza, Guantes de luz oscura, Guantes de luz sagrada, Guantes del vínculo espiritual, Guantes de la gloria, Guantes de luz púrpura, Guantes del abismo',
  ],
  16: [
    'Escudo de madera gastado, Escudo redondo de madera, Escudo reforzado, Escudo de hierro, Gran escudo de bronce, Escudo de plata, Escudo de oro, Escudo con púas',
    'Escudo rúnico, Escudo del guardián, Escudo de obsidiana, Escudo arcano, Escudo de la esperanza, Escudo de luz oscura, Escudo de luz sagrada, Escudo del vínculo espiritual, Escudo de la gloria, Escudo de luz púrpura, Escudo del abismo',
  ],
});
