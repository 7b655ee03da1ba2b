import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Actualización de la aplicación',
    version: 'Versión de la aplicación',
  },
  asset: {
    label: 'Actualización de datos',
    showLessNotes: 'Ver menos',
    showMoreNotes: 'Ver más',
    version: 'Versión de datos',
  },
  changelog: 'Novedades',
  changelogEmpty: 'Aún no hay notas de la versión.',
  clean: 'Borrar archivos',
  cleanTip: 'Si una actualización falla, borra los archivos descargados e intenta de nuevo.',
  device: {
    label: 'Dispositivo',
  },
  forceAppStore: 'Actualiza la aplicación en la tienda para continuar.',
  forced: 'Obligatoria',
  forceDownloadFailed: 'La descarga falló. Intenta de nuevo.',
  forceDownloading: 'Descargando actualización…',
  forceRequired: 'Actualización requerida',
  forceRetry: 'Reintentar',
  fullUpdate: 'Actualización completa',
  optional: 'Opcional',
  status: {
    upToDate: 'Al día',
  },
  title: 'Actualización',
  update: 'Actualizar',
  updateTip: 'Si la actualización pequeña falla, prueba la completa. Usa más datos.',
};
