/*
 * Indonesian text for lineup editing, artifacts and training fights.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * For the copy prompt {1} is the source and {2} the target; swapping them would describe the
 * opposite overwrite.
 */
export const lineup: typeof english.lineup = {
  artifact: 'Artefak',
  battleStart: 'Mulai Bertarung',
  copy: 'Salin',
  copyTips: createTemplate('Salin dari [enum:lineupType.{1}] ke [enum:lineupType.{2}] dan simpan'),
  edit: 'Edit',
  expeditionTips: 'Memerlukan Level 40+. Hero tidak boleh kalah.',
  selectArtifact: 'Pilih Artefak',
  training: 'Latihan',
  trainingDummy: 'Boneka Latihan',
  trainingStart: 'Mulai Latihan',
};
