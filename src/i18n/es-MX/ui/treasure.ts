import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: 'Recompensa por atacar',
  bossGain: 'Recompensa del jefe',
  empty: 'No hay ningún Señor del Tesoro',
  helpTips: [
    'Puedes ver a los Señores del Tesoro descubiertos por tus amigos y tu gremio',
    'Atacar a un Señor del Tesoro da puntos; las recompensas semanales dependen del ranking de puntos',
    'Usa sigilos de amistad para invocar un Señor del Tesoro al instante, sin gastar intentos',
  ],
  hunt: 'Buscar',
  killGain: 'Recompensa por derrotar',
  ownerGain: 'Recompensa por descubrir',
  ownerGainTip: 'Cuando el jefe cae, quien lo descubrió recibe su recompensa por correo',
  regenTime: 'Próximo intento',
  skipBattle: 'Saltar batalla',
  summon: 'Invocar',
  summonBossTip:
    'Gastar sigilos de amistad invoca a un Señor del Tesoro directamente, sin usar intentos de búsqueda',
};
