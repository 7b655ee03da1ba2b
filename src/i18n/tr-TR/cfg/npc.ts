/*
 * Maps character ids to a pair: the Turkish name, then the list of lines the character speaks. The
 * list is empty for those without lines of their own here.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * Quest texts name these characters through tags such as [npc:100020] and attach Turkish case
 * endings to them, as in [npc:100020]'e. The ending fits the vowels of the present name, so
 * renaming a character can make those sentences ungrammatical.
 */
export const npc: typeof english.npc = {
  100001: ['Rüyadan Uyanış', []],
  100002: ['Köylü', []],
  100003: ['Yaşlı', []],
  100004: ['Balıkçı', []],
  100005: ['Mağarayı Araştır', []],
  100006: ['At Tüccarı', []],
  100007: ['Kaptan', ['Deniz bugün sakin ve ben buna güvenmiyorum. Hazır olunca gemiye bin.']],
  100008: ['Kayıp Küçük Deniz Kaplumbağası', []],
  100009: ['Gelgit Yengeci', []],
  100010: ['Mağara Yengeci', []],
  100011: ['Sırlı Dev Yengeç', []],
  100012: ['Korsan', []],
  100013: ['Korsan Kaptanı', []],
  100014: [
    'Gilly',
    ['Küçük bir kaplumbağa gördün mü? Kabuğunda beyaz bir benek var ve vedalardan nefret eder.'],
  ],
  100015: ['Aranan İlanı', []],
  100016: ['Obur Hein', []],
  100020: ['Kane', ["Şafağın Gururu'na hoş geldin! Yataklar üst katta, güveç ateşte, haberler her masada."]],
};
