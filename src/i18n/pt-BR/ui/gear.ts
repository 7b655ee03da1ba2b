import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Vinculado',
  capacitySubject: 'Bolsa de equipamentos',
  equip: 'Equipar',
  equipAll: 'Equipar tudo',
  forge: 'Forjar',
  forgeTitle: 'Forjar equipamento',
  identifiedViewAttrsDesc: createTemplate(
    'Ao obter, equipamento identificado ganha aleatoriamente 1–{1} atributos.',
  ),
  identifiedViewDesc: createTemplate(
    'Ao obter, equipamento identificado ganha aleatoriamente 1–{1} atributos com qualidade aleatória.',
  ),
  identify: 'Identificar',
  identifyPreviewDesc: createTemplate('Gera aleatoriamente de 1 a {1} atributos com qualidade aleatória'),
  identifySigil: {
    label: 'Qualidade mínima',
    none: 'Aleatório',
    tier: createTemplate('Mín. {1} ({2} sigilos)'),
  },
  identifyTips:
    'Equipamento não identificado é usado por heróis. Depois de identificado, é usado pelo seu personagem.',
  select: 'Selecionar',
  sell: {
    confirm: 'Confirmar venda de equipamento épico ou superior',
  },
  sellBatch: 'Vender em lote',
  unbind: 'Desvincular',
  unbindTip: 'Depois de desvinculado, o equipamento pode ser anunciado na [feat:auction].',
  unbound: 'Desvinculado',
  unequip: 'Desequipar',
  unequipAll: 'Desequipar tudo',
  loot: 'Nada encontrado',
};
