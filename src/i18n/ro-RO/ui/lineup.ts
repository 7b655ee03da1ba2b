import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefact',
  battleStart: 'Începe lupta',
  copy: 'Copiază',
  copyTips: createTemplate('Copiază din [enum:lineupType.{1}] în [enum:lineupType.{2}] și salvează'),
  edit: 'Editează',
  expeditionTips: 'Necesită nivelul 40+. Eroii nu trebuie să fie căzuți.',
  selectArtifact: 'Alege artefactul',
  training: 'Antrenament',
  trainingDummy: 'Manechin',
  trainingStart: 'Începe antrenamentul',
};
