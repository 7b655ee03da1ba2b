/*
 * Words the tower's help, replays and attempts in Vietnamese.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * At one attempt per 30 minutes, three take 90 minutes.
 */
export const tower: typeof english.tower = {
  helpTips: ['Mỗi tầng vượt qua đều có thưởng, cứ năm tầng có một kho báu.', 'Cứ 30 phút hồi lại một lượt.'],
  regenTime: 'Lượt tiếp theo',
  replays: 'Xem lại',
  replaysEmpty: 'Tầng này chưa có trận xem lại',
  watch: 'Xem',
  times: 'Số lượt',
};
