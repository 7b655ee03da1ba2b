/*
 * Words lineup editing, battle start and training.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * copyTips takes the source lineup type first and the target second; 1 and 3 yield
 * [enum:lineupType.1] and [enum:lineupType.3], so swapped arguments would state the wrong
 * direction.
 */
export const lineup = {
  artifact: 'Artifact',
  battleStart: 'Start Battle',
  copy: 'Copy',
  copyTips: createTemplate('Copy from [enum:lineupType.{1}] to [enum:lineupType.{2}] and save'),
  edit: 'Edit',
  expeditionTips: 'Requires Level 40+. Heroes must not be defeated.',
  selectArtifact: 'Select Artifact',
  training: 'Training',
  trainingDummy: 'Training Dummy',
  trainingStart: 'Start Training',
};
