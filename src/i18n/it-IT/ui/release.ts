import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Aggiornamento app',
    version: 'Versione app',
  },
  asset: {
    label: 'Aggiornamento risorse',
    showLessNotes: 'Mostra meno',
    showMoreNotes: 'Mostra altro',
    version: 'Versione risorse',
  },
  changelog: 'Novità',
  changelogEmpty: 'Ancora nessuna nota di versione.',
  clean: 'Svuota la cache',
  cleanTip: 'Se un aggiornamento non riesce, svuota la cache dei download e riprova.',
  device: {
    label: 'Info dispositivo',
  },
  forceAppStore: "Aggiorna l'app dallo store per continuare.",
  forced: 'Obbligatorio',
  forceDownloadFailed: 'Download non riuscito. Riprova.',
  forceDownloading: "Download dell'aggiornamento…",
  forceRequired: 'Aggiornamento richiesto',
  forceRetry: 'Riprova',
  fullUpdate: 'Aggiornamento completo',
  optional: 'Facoltativo',
  status: {
    upToDate: 'Aggiornato',
  },
  title: 'Aggiornamento',
  update: 'Aggiorna',
  updateTip: "Se l'aggiornamento incrementale non riesce, prova quello completo. Usa più dati.",
};
