/*
 * Supplies Malay text for arranging, copying and training lineups.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * In copyTips {1} is the source and {2} the target; 1 and 2 give lineupType.1 and lineupType.2.
 */
export const lineup: typeof english.lineup = {
  artifact: 'Artifak',
  battleStart: 'Mula Bertempur',
  copy: 'Salin',
  copyTips: createTemplate('Salin daripada [enum:lineupType.{1}] ke [enum:lineupType.{2}] dan simpan'),
  edit: 'Sunting',
  expeditionTips: 'Perlu Tahap 40+. Wira tidak boleh gugur.',
  selectArtifact: 'Pilih Artifak',
  training: 'Latihan',
  trainingDummy: 'Patung Latihan',
  trainingStart: 'Mula Latihan',
};
