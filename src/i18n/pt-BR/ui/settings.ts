import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Criar conta',
    deleteAccount: 'Excluir conta',
    deleteAccountTips:
      'Contas excluídas não podem ser recuperadas. Para voltar, será preciso criar um novo personagem.',
    deleteCheckbox: 'Entendi e confirmo a exclusão',
    guestWarning:
      'Você entrou como convidado. Contas de convidado se perdem facilmente e não podem ser recuperadas. Crie uma conta ou vincule um e-mail.',
    label: 'Conta',
    link: {
      apple: 'Vincular conta Apple',
      changeEmail: 'Mudar e-mail',
      email: 'Vincular e-mail',
      google: 'Vincular conta Google',
      rewardDesc: 'Vincule um e-mail, conta Google ou Apple e verifique o e-mail para resgatar recompensas',
      rewardEmailVerifyTip: 'Contas de e-mail precisam ser verificadas antes de resgatar recompensas',
      rewardTitle: 'Recompensa de vínculo',
      unlink: 'Desvincular',
      unlinkTip:
        'Depois de desvincular, este método de login não poderá mais ser usado nesta conta. Continuar?',
      unverified: 'Não verificado',
      verify: 'Verificar',
      verifyTip: 'Um código de verificação será enviado ao seu e-mail atual',
    },
    password: {
      byCurrent: 'Mudar com a senha atual',
      byEmail: 'Mudar com código por e-mail',
      change: 'Mudar',
      create: 'Criar',
      emailTip: 'Um código de verificação será enviado ao seu e-mail vinculado',
      new: 'Nova senha',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Ignorar missões disponíveis no movimento automático',
  },
  animation: {
    battleScene: 'Efeitos do cenário de batalha',
    page: {
      auto: 'Auto',
      fadeUp: 'Surgir',
      label: 'Transição de páginas',
      off: 'Não',
      slideSideways: 'Deslizar',
    },
    ui: 'Animação da interface',
  },
  appUpdate: {
    label: 'Atualizar',
  },
  audio: {
    bgmBattle: 'Música de batalha',
    bgmGame: 'Música do jogo',
    effectBattle: 'Efeitos sonoros de batalha',
    effectGame: 'Efeitos sonoros do jogo',
    label: 'Som',
  },
  avatar: {
    dialog: 'Escolher avatar',
    empty: 'Nenhum avatar disponível',
  },
  copied: 'Copiado',
  darkMode: 'Modo escuro',
  homeBrightness: 'Brilho da cidade',
  player: {
    label: 'Jogador',
  },
  system: {
    label: 'Sistema',
    language: 'Idioma',
    reloadApp: 'Reiniciar app',
    resetToDefault: 'Restaurar padrão',
    sections: {
      game: 'Jogo',
      interface: 'Interface',
      theme: 'Personalizar tema',
    },
  },
  uiScale: 'Tamanho da interface',
  update: {
    label: 'Atualizar',
  },
  vip: {
    label: 'VIP',
    title: 'Meu nível VIP',
  },
};
