import type * as english from '@/i18n/en-US/cfg/npc';

export const npc: typeof english.npc = {
  100001: ['Svegliarsi da un sogno', []],
  100002: ['Abitante del villaggio', []],
  100003: ['Anziano', []],
  100004: ['Pescatore', []],
  100005: ['Indaga nella grotta', []],
  100006: ['Mercante di Cavalli', []],
  100007: ['Capitano', ['Oggi il mare è calmo, e non mi fido. Sali a bordo quando vuoi.']],
  100008: ['Piccola Tartaruga Marina Smarrita', []],
  100009: ['Granchio delle maree', []],
  100010: ['Granchio della grotta', []],
  100011: ['Granchio Gigante Lucido', []],
  100012: ['Pirata', []],
  100013: ['Capitano Pirata', []],
  100014: ['Gilly', ['Hai visto una tartarughina? Ha una macchia bianca sul guscio e odia gli addii.']],
  100015: ['Manifesto dei ricercati', []],
  100016: ['Hein il Goloso', []],
  100020: [
    'Kane',
    ["Benvenuti all'Orgoglio dell'Alba! Letti di sopra, stufato sul fuoco, notizie a ogni tavolo."],
  ],
};
