import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Artefakt',
  battleStart: 'Kampf starten',
  copy: 'Kopieren',
  copyTips: createTemplate('Von [enum:lineupType.{1}] nach [enum:lineupType.{2}] kopieren und speichern'),
  edit: 'Ändern',
  expeditionTips: 'Nur ab Stufe 40. Die Helden dürfen nicht besiegt sein.',
  selectArtifact: 'Artefakt wählen',
  training: 'Übungskampf',
  trainingDummy: 'Übungspuppe',
  trainingStart: 'Übung starten',
};
