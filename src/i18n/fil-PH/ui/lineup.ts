import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefak',
  battleStart: 'Simulan ang Laban',
  copy: 'Kopyahin',
  copyTips: createTemplate(
    'Kopyahin mula sa [enum:lineupType.{1}] papunta sa [enum:lineupType.{2}] at i-save',
  ),
  edit: 'I-edit',
  expeditionTips: 'Kailangan ng Level 40+. Dapat buhay pa ang mga bayani.',
  selectArtifact: 'Pumili ng Artefak',
  training: 'Pagsasanay',
  trainingDummy: 'Manikang Pansanay',
  trainingStart: 'Simulan ang Pagsasanay',
};
