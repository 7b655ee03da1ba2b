import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Atualização do app',
    version: 'Versão do app',
  },
  asset: {
    label: 'Atualização de recursos',
    showLessNotes: 'Mostrar menos',
    showMoreNotes: 'Mostrar mais',
    version: 'Versão dos recursos',
  },
  changelog: 'Registro de alterações',
  changelogEmpty: 'Ainda não há notas de versão.',
  clean: 'Limpar cache',
  cleanTip: 'Se a atualização falhar, limpe o cache de download e tente de novo.',
  device: {
    label: 'Informações do aparelho',
  },
  forceAppStore: 'Atualize o aplicativo pela loja para continuar.',
  forced: 'Obrigatório',
  forceDownloadFailed: 'Falha no download. Tente novamente.',
  forceDownloading: 'Baixando atualização…',
  forceRequired: 'Atualização necessária',
  forceRetry: 'Tentar novamente',
  fullUpdate: 'Atualização completa',
  optional: 'Opcional',
  status: {
    upToDate: 'Atualizado',
  },
  title: 'Atualização',
  update: 'Atualizar',
  updateTip: 'Se a atualização incremental falhar, tente a completa. Ela usa mais dados.',
};
