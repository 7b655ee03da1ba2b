/*
 * Lists, by numeric id, the Polish name of each NPC or interactive spot together with its lines of
 * talk.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * An empty list means there is no talk here, though a quest may bring its own: quest 5000001 has a
 * line for 100008.
 */
export const npc: typeof english.npc = {
  100001: ['Przebudzenie ze snu', []],
  100002: ['Wieśniak', []],
  100003: ['Starszy wioski', []],
  100004: ['Rybak', []],
  100005: ['Zbadaj jaskinię', []],
  100006: ['Handlarz koni', []],
  100007: [
    'Kapitan',
    ['Morze jest dziś spokojne i wcale mi się to nie podoba. Wejdź na pokład, kiedy zechcesz.'],
  ],
  100008: ['Zagubiona mała żółwica', []],
  100009: ['Krab pływowy', []],
  100010: ['Krab jaskiniowy', []],
  100011: ['Lśniący gigantyczny krab', []],
  100012: ['Pirat', []],
  100013: ['Kapitan piratów', []],
  100014: ['Gilly', ['Szukam małej żółwicy. Ma białą plamkę na skorupie i nie znosi pożegnań.']],
  100015: ['List gończy', []],
  100016: ['Żarłoczny Hein', []],
  100020: ['Kane', ['Witaj w Dumie Świtu! Łóżka na górze, gulasz na ogniu, nowiny przy każdym stole.']],
};
