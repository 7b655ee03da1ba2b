/*
 * Holds the German trinket texts, grouped by action. The nesting has to mirror the English object,
 * since its type is taken from there.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Keine passenden Schmuckstücke gefunden',
    label: 'Kodex',
    title: 'Schmuckstück-Kodex',
  },
  disassemble: {
    label: 'Zerlegen',
    title: 'Schmuck zerlegen',
  },
  maxTier: 'Höchster Rang erreicht',
  revert: {
    label: 'Zurücksetzen',
    title: 'Schmuck zurücksetzen',
  },
  select: 'Auswählen',
  upgrade: {
    star: 'Verstärken',
    starTitle: 'Schmuck verstärken',
    tierTitle: 'Schmuck aufwerten',
  },
};
