import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'Sin artefacto equipado',
  audio: {
    mute: 'Silenciar la música y los sonidos de batalla',
    unmute: 'Activar la música y los sonidos de batalla',
  },
  auto: 'Auto',
  autoStop: 'Stop',
  back: 'Fondo',
  berserk: {
    attackBonus: createTemplate('ATQ +{1}'),
    label: 'Furia',
  },
  block: 'Bloquear',
  defeat: 'Derrota',
  front: 'Frente',
  log: {
    apply: 'aplica',
    buffGain: 'gana',
    damageUnit: ' de daño',
    deals: 'inflige',
    energyUnit: ' de energía',
    gain: 'gana',
    healUnit: ' PV',
    label: 'Registro de batalla',
    receive: 'recibe',
    reduce: 'pierde',
    restore: 'restaura',
    round: createTemplate('Ronda {1}'),
    to: 'a',
    use: 'usa',
  },
  next: 'Sigue',
  rerun: 'Ver otra vez',
  sceneAnimation: {
    disable: 'Desactivar la animación de la escena',
    enable: 'Activar la animación de la escena',
  },
  skip: 'Ir al final',
  stat: {
    attack: 'Ataque',
    damage: 'Daño',
    defend: 'Defensa',
    heal: 'Curación',
    label: 'Estadísticas de batalla',
  },
  timeUp: 'No quedan rondas',
  title: 'Batalla',
  victory: 'Victoria',
};
