/*
 * Builds the German event table from compact pairs, which `toNameDescTable` turns into the shape
 * of the English table. The annotation checks the result of that call, not the pairs themselves.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * In each pair the name comes first and the description second. Numbers in the texts are promises:
 * by 1014, with the highest player at level 60, the bonus still applies at level 50 (10 levels
 * apart) and ends at 51. The blank in "30 %" must be an ordinary one, because `textFaults` reports
 * blanks that don't break. `contentFaults` also reports a text that is empty in just one of the
 * two languages.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Täglicher Login', 'Melde dich an, um Belohnungen zu erhalten. Setzt sich alle 30 Tage zurück.'],
  1002: ['Monatskarte', 'Einmal kaufen, um 30 Belohnungen zu erhalten, einmal täglich abholbar.'],
  1003: ['Anfänger-Heldenbeschwörung', ''],
  1004: ['Online-Belohnungen', 'Bleibe die erforderliche Zeit online, um Belohnungen zu erhalten.'],
  1005: ['7-Tage-Quest', 'Sieben-Tage-Quests für Anfänger, die beim Wachstum helfen.'],
  1006: ['7-Tage-Sparpaket', 'Kaufbeträge summieren sich über sieben Tage.'],
  1007: [
    'Zeitlich begrenzter Stufenaufstieg',
    'Erreiche innerhalb von sieben Tagen die Zielstufe, um luxuriöse Belohnungen zu erhalten.',
  ],
  1008: ['Zeitlich begrenzter Umtausch', ''],
  1009: ['Zeitlich begrenzter Umtausch', ''],
  1010: ['Zeitlich begrenzter Umtausch', ''],
  1011: ['Zeitlich begrenzter Umtausch', ''],
  1012: ['Kauf-Tage', 'Das Event setzt sich zurück, nachdem alle Belohnungen abgeholt wurden.'],
  1013: [
    'Kumulativer Kauf',
    'Das Event setzt sich zurück, nachdem alle Belohnungen abgeholt wurden. Überschüssiger Betrag bleibt beim Zurücksetzen erhalten.',
  ],
  1014: [
    'Stufenfonds',
    'Steige auf, um Belohnungen zu erhalten. Nach der Aktivierung +30 % Spieler-EP, bis dich weniger als 10 Stufen vom höchsten Spieler trennen.',
  ],
  1015: ['Zeitlich begrenzter kumulativer Kauf', ''],
  1016: [
    'Täglicher kumulativer Kauf',
    'Erreiche den Kaufbetrag, um Belohnungen zu erhalten. Aktualisiert sich täglich.',
  ],
  1017: ['Tägliches Paket', 'Hol dir Bonuspakete. Aktualisiert sich täglich.'],
  1018: [
    'Beschwörungsrollen-Rückerstattung',
    'Erhalte einmalig 20 % deiner gesamten Premium-Beschwörungen zurück.',
  ],
  1019: ['Social-Paket', 'Lade Freunde zum Verknüpfen ein, um Belohnungen zu erhalten.'],
  1020: ['Gratis Monatskarte', ''],
});
