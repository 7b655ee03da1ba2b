/*
 * Gives the Filipino names of the NPCs and the lines some of them speak, keyed by NPC id and typed
 * after the English table.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * A row is a pair of name and spoken lines, with an empty array for an NPC without lines here.
 * Quest texts refer to these ids through [npc:…], so a new name must also fit inside those
 * sentences.
 */
export const npc: typeof english.npc = {
  100001: ['Nagising mula sa panaginip', []],
  100002: ['Taganayon', []],
  100003: ['Elder', []],
  100004: ['Mangingisda', []],
  100005: ['Siyasatin ang kweba', []],
  100006: ['Nagbebenta ng kabayo', []],
  100007: [
    'Kapitan',
    ['Kalmado ang dagat ngayon, at hindi ko iyon pinagkakatiwalaan. Sumakay ka kapag handa ka na.'],
  ],
  100008: ['Nawalang maliit na pagong', []],
  100009: ['Alimango sa dalampasigan', []],
  100010: ['Alimango sa kweba', []],
  100011: ['Higanteng alimangong kristal', []],
  100012: ['Pirata', []],
  100013: ['Pinuno ng mga pirata', []],
  100014: [
    'Gilly',
    ['May nakita ka bang maliit na pagong? May puting batik siya sa talukab, at ayaw niya ng pamamaalam.'],
  ],
  100015: ['Wanted poster', []],
  100016: ['Matakaw na Hein', []],
  100020: [
    'Kane',
    ['Maligayang pagdating sa Pride of Dawn! May higaan sa itaas, nilaga sa apoy, at balita sa bawat mesa.'],
  ],
};
