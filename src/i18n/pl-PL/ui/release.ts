/*
 * Provides the Polish text for updates, keeping the app itself, updated through a store, apart
 * from its downloadable assets.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * The keys starting with force cover a mandatory update, from the notice through downloading to
 * failure and retry. "Wymagana", "Opcjonalna" and "Aktualna" are feminine to agree with
 * "aktualizacja" or "wersja", so they would not suit a noun of another gender.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Aktualizacja aplikacji',
    version: 'Wersja aplikacji',
  },
  asset: {
    label: 'Aktualizacja zasobów',
    showLessNotes: 'Pokaż mniej',
    showMoreNotes: 'Pokaż więcej',
    version: 'Wersja zasobów',
  },
  changelog: 'Lista zmian',
  changelogEmpty: 'Brak informacji o wydaniu.',
  clean: 'Wyczyść pobrane',
  cleanTip: 'Jeśli aktualizacja się nie udaje, wyczyść pobrane dane i spróbuj ponownie.',
  device: {
    label: 'Informacje o urządzeniu',
  },
  forceAppStore: 'Aby kontynuować, zaktualizuj aplikację w sklepie.',
  forced: 'Wymagana',
  forceDownloadFailed: 'Pobieranie nie powiodło się. Spróbuj ponownie.',
  forceDownloading: 'Pobieranie aktualizacji…',
  forceRequired: 'Wymagana aktualizacja',
  forceRetry: 'Ponów',
  fullUpdate: 'Pełna aktualizacja',
  optional: 'Opcjonalna',
  status: {
    upToDate: 'Aktualna',
  },
  title: 'Aktualizacja',
  update: 'Aktualizuj',
  updateTip:
    'Jeśli aktualizacja przyrostowa się nie udaje, spróbuj pełnej. Pełna aktualizacja zużywa więcej danych.',
};
