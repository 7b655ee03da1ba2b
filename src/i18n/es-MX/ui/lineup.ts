import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefacto',
  battleStart: 'Iniciar batalla',
  copy: 'Copiar',
  copyTips: createTemplate('Copiar de [enum:lineupType.{1}] a [enum:lineupType.{2}] y guardar'),
  edit: 'Editar',
  expeditionTips: 'Requiere nivel 40+. Los héroes no deben estar derrotados.',
  selectArtifact: 'Elegir artefacto',
  training: 'Entrenamiento',
  trainingDummy: 'Muñeco de práctica',
  trainingStart: 'Iniciar entrenamiento',
};
