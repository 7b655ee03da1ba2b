import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefact',
  battleStart: 'Combattre',
  copy: 'Copier',
  copyTips: createTemplate('Copier depuis [enum:lineupType.{1}] vers [enum:lineupType.{2}] et enregistrer'),
  edit: 'Modifier',
  expeditionTips: 'Niveau 40+ requis. Les héros ne doivent pas être vaincus.',
  selectArtifact: 'Choisir un artefact',
  training: 'Entraînement',
  trainingDummy: 'Mannequin',
  trainingStart: "Lancer l'entraînement",
};
