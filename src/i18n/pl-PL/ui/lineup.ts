/*
 * Provides the Polish text for arranging, copying and training a lineup.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * copyTips takes the source lineup type first and the target second; swapping them would reverse
 * the question's meaning.
 */
export const lineup: typeof english.lineup = {
  artifact: 'Artefakt',
  battleStart: 'Rozpocznij walkę',
  copy: 'Kopiuj',
  copyTips: createTemplate('Skopiuj „[enum:lineupType.{1}]” jako „[enum:lineupType.{2}]” i zapisz'),
  edit: 'Edytuj',
  expeditionTips: 'Wymaga poz. 40 lub wyższego. Polegli bohaterowie nie mogą walczyć.',
  selectArtifact: 'Wybierz artefakt',
  training: 'Trening',
  trainingDummy: 'Manekin treningowy',
  trainingStart: 'Rozpocznij trening',
};
