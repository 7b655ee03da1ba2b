import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefato',
  battleStart: 'Iniciar batalha',
  copy: 'Copiar',
  copyTips: createTemplate('Copiar de [enum:lineupType.{1}] para [enum:lineupType.{2}] e salvar'),
  edit: 'Editar',
  expeditionTips: 'Requer nível 40+. Heróis não podem estar derrotados.',
  selectArtifact: 'Escolher artefato',
  training: 'Treino',
  trainingDummy: 'Boneco de treino',
  trainingStart: 'Iniciar treino',
};
