/*
 * Provides the Portuguese texts for activating, upgrading and resetting artifacts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Two kinds of growth stay apart in the wording: level, "nível", and tier, "grau". Raising the
 * tier is "Ascender" and needs a required level first.
 */
export const artifact: typeof english.artifact = {
  activate: 'Ativar',
  helpTips: [
    'Os atributos do artefato valem para todos os heróis da formação.',
    'Conclua missões de artefato para desbloquear; suba o nível e o grau para ficar mais forte.',
  ],
  questList: 'Missões de artefato',
  resetTips: 'Redefinir devolve todos os materiais, exceto ouro',
  select: 'Selecionar',
  tier: {
    attr: createTemplate('Atributos de grau {1}'),
    label: 'Grau',
    tips: 'Para ascender é preciso atingir o nível exigido',
    upgrade: 'Ascender',
  },
};
