/*
 * Russian texts for editing lineups, starting battles and training against a dummy.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * In copyTips the values complete enum tags: 1 and 2 give [enum:lineupType.1] and
 * [enum:lineupType.2], source first.
 */
export const lineup: typeof english.lineup = {
  artifact: 'Артефакт',
  battleStart: 'Начать бой',
  copy: 'Копировать',
  copyTips: createTemplate('Скопировать «[enum:lineupType.{1}]» в «[enum:lineupType.{2}]» и сохранить'),
  edit: 'Изменить',
  expeditionTips: 'Нужен уровень от 40. Павшие герои не подходят.',
  selectArtifact: 'Выберите артефакт',
  training: 'Тренировка',
  trainingDummy: 'Тренировочный манекен',
  trainingStart: 'Начать тренировку',
};
