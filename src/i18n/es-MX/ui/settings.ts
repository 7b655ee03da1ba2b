import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Crear cuenta',
    deleteAccount: 'Eliminar cuenta',
    deleteAccountTips:
      'Las cuentas eliminadas no se pueden recuperar. Si te registras de nuevo, tendrás que crear otro personaje.',
    deleteCheckbox: 'Entiendo lo anterior y confirmo la eliminación',
    guestWarning:
      'Entraste como invitado. Una cuenta de invitado se pierde fácilmente y no se puede recuperar. Crea una cuenta o vincula un correo.',
    label: 'Cuenta',
    link: {
      apple: 'Vincular cuenta de Apple',
      changeEmail: 'Cambiar correo',
      email: 'Vincular correo',
      google: 'Vincular cuenta de Google',
      rewardDesc: 'Vincula tu correo, Google o Apple y verifica tu correo para reclamar recompensas',
      rewardEmailVerifyTip: 'El correo debe estar verificado para reclamar las recompensas',
      rewardTitle: 'Recompensa por vincular',
      unlink: 'Desvincular',
      unlinkTip: 'Después ya no podrás entrar a esta cuenta de esa forma. ¿Continuar?',
      unverified: 'Sin verificar',
      verify: 'Verificar',
      verifyTip: 'Enviaremos un código de verificación a tu correo actual',
    },
    password: {
      byCurrent: 'Cambiar con la contraseña actual',
      byEmail: 'Cambiar con un código por correo',
      change: 'Cambiar',
      create: 'Crear',
      emailTip: 'Enviaremos un código de verificación a tu correo vinculado',
      new: 'Nueva contraseña',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'No detener el movimiento automático por misiones nuevas',
  },
  animation: {
    battleScene: 'Efectos de la escena de batalla',
    page: {
      auto: 'Automático',
      fadeUp: 'Aparecer',
      label: 'Cambio de página',
      off: 'Ninguno',
      slideSideways: 'Deslizar',
    },
    ui: 'Animaciones de la interfaz',
  },
  appUpdate: {
    label: 'Actualización',
  },
  audio: {
    bgmBattle: 'Música de batalla',
    bgmGame: 'Música del juego',
    effectBattle: 'Sonidos de batalla',
    effectGame: 'Sonidos del juego',
    label: 'Sonido',
  },
  avatar: {
    dialog: 'Elige un avatar',
    empty: 'No hay avatares disponibles',
  },
  copied: 'Copiado',
  darkMode: 'Modo oscuro',
  homeBrightness: 'Brillo de la ciudad',
  player: {
    label: 'Jugador',
  },
  system: {
    label: 'Sistema',
    language: 'Idioma',
    reloadApp: 'Reiniciar la aplicación',
    resetToDefault: 'Restablecer valores',
    sections: {
      game: 'Ajustes del juego',
      interface: 'Interfaz',
      theme: 'Colores y formas',
    },
  },
  uiScale: 'Tamaño de la interfaz',
  update: {
    label: 'Actualización',
  },
  vip: {
    label: 'VIP',
    title: 'Mi nivel VIP',
  },
};
