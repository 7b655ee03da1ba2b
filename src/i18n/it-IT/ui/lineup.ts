import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefatto',
  battleStart: 'Inizia battaglia',
  copy: 'Copia',
  copyTips: createTemplate('Copia da [enum:lineupType.{1}] a [enum:lineupType.{2}] e salva'),
  edit: 'Modifica',
  expeditionTips: 'Serve il livello 40. Gli eroi non devono essere caduti.',
  selectArtifact: 'Scegli artefatto',
  training: 'Allenamento',
  trainingDummy: 'Manichino',
  trainingStart: 'Inizia allenamento',
};
