import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

export const lineup: typeof english.lineup = {
  artifact: 'Eser',
  battleStart: 'Savaşı Başlat',
  copy: 'Kopyala',
  copyTips: createTemplate('[enum:lineupType.{1}] kopyalansın ve [enum:lineupType.{2}] olarak kaydedilsin'),
  edit: 'Düzenle',
  expeditionTips: 'Sv. 40 veya üstü gerekir. Kahramanlar yenilmiş olmamalı.',
  selectArtifact: 'Eser Seç',
  training: 'Antrenman',
  trainingDummy: 'Antrenman Kuklası',
  trainingStart: 'Antrenmanı Başlat',
};
