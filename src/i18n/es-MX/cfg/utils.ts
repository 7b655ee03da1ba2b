/*
 * Builds the small reusable Spanish templates for attribute changes, effects, rounds and target
 * counts; each one is filled later with named or numbered values.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The sign is part of the delta text, so decr expects a positive amount: 5 gives "-5", while -5
 * would give "--5". The By forms differ by passing the value through the percent token.
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] -{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] -[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('es inmune a {1}'),
    dmgImmunity: createTemplate('[percent:{1}] de probabilidad de reducir el daño recibido a {2}'),
    toBuffTarget: createTemplate('{2} a objetivos con {1}'),
    toClassType: createTemplate('{2} a unidades [enum:classType.{1}]'),
  },
  passive: createTemplate('Efecto pasivo: {1}'),
  round: createTemplate('{1, plural, =1 {# ronda} other {# rondas}}'),
  select: {
    rand: createTemplate(
      '{1, plural, =1 {# enemigo aleatorio} =6 {todos los enemigos} other {# enemigos aleatorios}}',
    ),
  },
};
