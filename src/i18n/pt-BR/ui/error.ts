import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'Você não tem as permissões necessárias para ver este conteúdo.',
    reason: 'Acesso negado',
  },
  page404: {
    description: 'Esta página não existe.',
    reason: 'Página não encontrada',
  },
  pageUnknown: {
    description: 'Desculpe, o aplicativo encontrou um erro. Entre novamente.',
    reason: 'Erro no sistema',
  },
  returnToMainCity: 'Voltar',
};
