/*
 * Romanian names and spoken lines of the characters and scene objects, keyed by id and typed by
 * the English table.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * Each entry is a name followed by a list of lines. An empty list means that this table gives the
 * character nothing to say; it must stay, since the entry is a pair.
 */
export const npc: typeof english.npc = {
  100001: ['Trezire dintr-un vis', []],
  100002: ['Sătean', []],
  100003: ['Bătrânul', []],
  100004: ['Pescar', []],
  100005: ['Investigează peștera', []],
  100006: ['Negustor de cai', []],
  100007: ['Căpitan', ['Marea e liniștită azi, și nu-mi place. Urcă la bord când ești gata.']],
  100008: ['Broască țestoasă de mare pierdută', []],
  100009: ['Crab de maree', []],
  100010: ['Crab de peșteră', []],
  100011: ['Crab uriaș glazurat', []],
  100012: ['Pirat', []],
  100013: ['Căpitan de pirați', []],
  100014: ['Gilly', ['Ai văzut o broscuță țestoasă? Are o pată albă pe carapace și urăște despărțirile.']],
  100015: ['Afiș de căutat', []],
  100016: ['Hein lacom', []],
  100020: ['Kane', ['Bine ai venit la Mândria Zorilor! Paturi sus, tocană pe foc, vești la fiecare masă.']],
};
