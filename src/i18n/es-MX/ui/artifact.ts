/*
 * Mexican Spanish texts for the artifact screen, with the English object as the required shape.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Level and rank are separate kinds of progress: nivel and rango must not be swapped, since
 * tier.tips says a rank needs a certain level first. resetTips warns that gold is not returned.
 */
export const artifact: typeof english.artifact = {
  activate: 'Activar',
  helpTips: [
    'Los atributos del artefacto se aplican a todos los héroes de tu alineación.',
    'Completa misiones de artefacto para desbloquearlos; súbelos de nivel y de rango para hacerlos más fuertes.',
  ],
  questList: 'Misiones de artefacto',
  resetTips: 'Restablecer devuelve todos los materiales, excepto el oro',
  select: 'Seleccionar',
  tier: {
    attr: createTemplate('Atributos de rango {1}'),
    label: 'Rango',
    tips: 'Para subir de rango hay que alcanzar el nivel requerido',
    upgrade: 'Subir de rango',
  },
};
