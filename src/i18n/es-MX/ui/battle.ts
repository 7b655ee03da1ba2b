/*
 * Mexican Spanish texts for the battle screen, its log and its statistics, matching the English
 * object key by key. Log lines are templates filled with the details of one battle event; most of
 * the rest are fixed labels.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log templates use named values, so Spanish can place them in its own word order; only round is
 * positional. damage names the actor and skill, while decHealth tells just who lost how much, for
 * damage shown without a source. berserk.attackBonus adds the plus sign but no percent sign, so a
 * percentage must arrive already formatted: "20%" gives "ATQ +20%".
 */
export const battle: typeof english.battle = {
  artifactTip: 'Sin artefacto equipado',
  audio: {
    mute: 'Silenciar la música y los sonidos de batalla',
    unmute: 'Activar la música y los sonidos de batalla',
  },
  auto: 'Auto',
  autoStop: 'Parar',
  back: 'Fondo',
  berserk: {
    attackBonus: createTemplate('ATQ +{1}'),
    label: 'Furia',
  },
  block: 'Bloqueo',
  defeat: 'Derrota',
  front: 'Frente',
  log: {
    addBuff: createTemplate('{target} recibe {buff}'),
    castBuff: createTemplate('{actor} usa {skill} y {target} recibe {buff}'),
    damage: createTemplate('{actor} usa {skill} en {target} y causa {value} de daño'),
    decHealth: createTemplate('{target} recibe {value} de daño'),
    gainEnergy: createTemplate('{target} gana {value} de energía'),
    heal: createTemplate('{actor} usa {skill} en {target} y restaura {value} PV'),
    label: 'Registro de batalla',
    loseEnergy: createTemplate('{target} pierde {value} de energía'),
    round: createTemplate('Ronda {1}'),
  },
  next: 'Siguiente',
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
