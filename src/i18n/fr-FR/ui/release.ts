import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: "Mise à jour de l'application",
    version: "Version de l'application",
  },
  asset: {
    label: 'Mise à jour des données',
    showLessNotes: 'Afficher moins',
    showMoreNotes: 'Afficher plus',
    version: 'Version des données',
  },
  changelog: 'Nouveautés',
  changelogEmpty: 'Pas encore de notes de version.',
  clean: 'Effacer les fichiers',
  cleanTip: 'Si une mise à jour échoue, videz le cache de téléchargement et réessayez.',
  device: {
    label: 'Appareil',
  },
  forceAppStore: "Mettez l'application à jour dans la boutique pour continuer.",
  forced: 'Obligatoire',
  forceDownloadFailed: 'Échec du téléchargement. Réessayez.',
  forceDownloading: 'Téléchargement de la mise à jour…',
  forceRequired: 'Mise à jour requise',
  forceRetry: 'Réessayer',
  fullUpdate: 'Mise à jour complète',
  optional: 'Facultative',
  status: {
    upToDate: 'À jour',
  },
  title: 'Mise à jour',
  update: 'Mettre à jour',
  updateTip: 'Si la petite mise à jour échoue, essayez la complète. Elle consomme plus de données.',
};
