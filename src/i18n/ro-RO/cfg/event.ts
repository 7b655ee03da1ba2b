/*
 * Romanian names and descriptions of the game's events, keyed by event id. Each entry is a pair,
 * name first and description second, which toNameDescTable turns into the shape of the English
 * table.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * An empty second string marks an event without a description; keep it, since the pair still needs
 * its second place. Ids 1008 to 1011 share one name but stay separate entries, because each id is
 * looked up by itself. Figures such as 30 days, 20% or +30% EXP are plain text here, so a change
 * to the event's real numbers has to be repeated by hand in these sentences.
 */
export const event: typeof english.event = toNameDescTable({
  1001: [
    'Autentificare zilnică',
    'Autentifică-te pentru a revendica recompense. Se resetează la fiecare 30 de zile.',
  ],
  1002: ['Abonament lunar', 'Cumpără o dată și revendică recompense de 30 de ori, o dată pe zi.'],
  1003: ['Invocare de eroi pentru începători', ''],
  1004: ['Recompensă de conectare', 'Rămâi online timpul cerut pentru a revendica recompense.'],
  1005: ['Misiuni de 7 zile', 'Misiuni pe șapte zile, gândite să-i ajute pe începători să progreseze.'],
  1006: ['Pachet valoare 7 zile', 'Sumele cheltuite se adună timp de șapte zile.'],
  1007: [
    'Creștere rapidă în nivel',
    'Atinge nivelul cerut în șapte zile pentru a revendica recompense de lux.',
  ],
  1008: ['Schimb limitat în timp', ''],
  1009: ['Schimb limitat în timp', ''],
  1010: ['Schimb limitat în timp', ''],
  1011: ['Schimb limitat în timp', ''],
  1012: ['Zile de cumpărare', 'Evenimentul se resetează după revendicarea tuturor recompenselor.'],
  1013: [
    'Cumpărare cumulativă',
    'Evenimentul se resetează după revendicarea tuturor recompenselor. Suma în plus se păstrează.',
  ],
  1014: [
    'Fond de nivel',
    'Crește în nivel pentru a revendica recompense. După activare: +30% EXP jucător până ajungi la 10 niveluri de cel mai bun din clasament.',
  ],
  1015: ['Cumpărare cumulativă limitată', ''],
  1016: [
    'Cumpărare cumulativă zilnică',
    'Atinge suma cerută pentru a revendica recompense. Se reînnoiește zilnic.',
  ],
  1017: ['Pachet zilnic', 'Revendică pachete bonus. Se reînnoiește zilnic.'],
  1018: [
    'Returnare suluri de invocare',
    'Primești înapoi, o singură dată, 20% din totalul invocărilor avansate.',
  ],
  1019: ['Pachet social', 'Invită-ți prietenii să-și asocieze contul și revendică recompense.'],
  1020: ['Abonament lunar gratuit', ''],
});
