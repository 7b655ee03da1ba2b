/*
 * Maps NPC ids to a Spanish label and the lines of speech that go with it.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * Each entry is a label followed by an array of lines, and the array stays in place even when
 * there is nothing to say. Labels are not always characters: 100005 names an action, investigating
 * the cave. Ids jump from 100016 to 100020.
 */
export const npc: typeof english.npc = {
  100001: ['Despertar de un sueño', []],
  100002: ['Aldeano', []],
  100003: ['Anciano', []],
  100004: ['Pescador', []],
  100005: ['Investigar la cueva', []],
  100006: ['Comerciante de caballos', []],
  100007: ['Capitán', ['El mar está en calma hoy, y no me fío. Sube a bordo cuando estés listo.']],
  100008: ['Pequeña tortuga marina perdida', []],
  100009: ['Cangrejo de marea', []],
  100010: ['Cangrejo de cueva', []],
  100011: ['Cangrejo gigante vítreo', []],
  100012: ['Pirata', []],
  100013: ['Capitán pirata', []],
  100014: [
    'Gilly',
    ['¿Has visto una tortuguita? Tiene una mancha blanca en el caparazón y odia las despedidas.'],
  ],
  100015: ['Cartel de se busca', []],
  100016: ['Hein el Glotón', []],
  100020: [
    'Kane',
    ['¡Bienvenido al Orgullo del Alba! Camas arriba, guisado en el fuego y noticias en cada mesa.'],
  ],
};
