import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'App-Update',
    version: 'App-Version',
  },
  asset: {
    label: 'Daten-Update',
    showLessNotes: 'Weniger zeigen',
    showMoreNotes: 'Mehr zeigen',
    version: 'Datenversion',
  },
  changelog: 'Änderungen',
  changelogEmpty: 'Noch keine Versionshinweise.',
  clean: 'Update-Dateien löschen',
  cleanTip: 'Wenn ein Update scheitert, leere den Download-Speicher und versuche es noch einmal.',
  device: {
    label: 'Gerät',
  },
  forceAppStore: 'Bitte aktualisiere die App im Store, um weiterzuspielen.',
  forced: 'Erforderlich',
  forceDownloadFailed: 'Download fehlgeschlagen. Bitte versuche es noch einmal.',
  forceDownloading: 'Update wird geladen …',
  forceRequired: 'Update erforderlich',
  forceRetry: 'Noch einmal',
  fullUpdate: 'Volles Update',
  optional: 'Optional',
  status: {
    upToDate: 'Aktuell',
  },
  title: 'Update',
  update: 'Aktualisieren',
  updateTip: 'Wenn das kleine Update scheitert, versuche das volle. Es braucht mehr Datenvolumen.',
};
