/*
 * Mexican Spanish texts for equipping, forging, identifying, selling and unbinding gear, with the
 * English object setting the keys.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * The identified view has two descriptions: identifiedViewDesc also promises random quality,
 * identifiedViewAttrsDesc only a random number of attributes. In both, {1} is the upper bound, so
 * 4 reads "de 1 a 4 atributos". identifySigil.tier takes the quality first and the sigil count
 * second, as in "Mín. Épico (3 sigilos)". Keep [feat:auction] as written; its key comes from
 * featureType.
 */
export const gear: typeof english.gear = {
  bound: 'Vinculado',
  capacitySubject: 'Bolsa de equipo',
  equip: 'Equipar',
  equipAll: 'Equipar todo',
  forge: 'Forjar',
  forgeTitle: 'Forjar equipo',
  identifiedViewAttrsDesc: createTemplate(
    'Al obtenerlo, el equipo identificado gana aleatoriamente de 1 a {1} atributos.',
  ),
  identifiedViewDesc: createTemplate(
    'Al obtenerlo, el equipo identificado gana aleatoriamente de 1 a {1} atributos con calidad aleatoria.',
  ),
  identify: 'Identificar',
  identifyPreviewDesc: createTemplate('Genera aleatoriamente de 1 a {1} atributos con calidad aleatoria'),
  identifySigil: {
    label: 'Calidad mínima',
    none: 'Aleatorio',
    tier: createTemplate('Mín. {1} ({2} sigilos)'),
  },
  identifyTips: 'El equipo sin identificar lo usan los héroes; el identificado lo usa tu personaje.',
  select: 'Seleccionar',
  sell: {
    confirm: 'Confirmar venta de equipo épico o superior',
  },
  sellBatch: 'Venta múltiple',
  unbind: 'Desvincular',
  unbindTip: 'Después de desvincularlo, el equipo se puede vender en la [feat:auction].',
  unbound: 'Sin vincular',
  unequip: 'Desequipar',
  unequipAll: 'Desequipar todo',
  loot: 'No se encontró nada',
};
