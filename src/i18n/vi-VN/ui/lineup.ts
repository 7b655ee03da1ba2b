/*
 * Holds the Vietnamese text for editing, copying and training a lineup.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * copyTips names the source lineup type through {1} and the target through {2}; swapping them
 * reverses the meaning.
 */
export const lineup: typeof english.lineup = {
  artifact: 'Thần khí',
  battleStart: 'Chiến đấu',
  copy: 'Sao chép',
  copyTips: createTemplate('Sao chép từ [enum:lineupType.{1}] sang [enum:lineupType.{2}] và lưu'),
  edit: 'Sửa',
  expeditionTips: 'Cần từ cấp 40. Không dùng được anh hùng đã gục.',
  selectArtifact: 'Chọn thần khí',
  training: 'Luyện tập',
  trainingDummy: 'Hình nộm luyện tập',
  trainingStart: 'Bắt đầu luyện tập',
};
