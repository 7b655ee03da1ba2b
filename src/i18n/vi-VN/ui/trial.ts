/*
 * Words the EXP, gold and hero trials in Vietnamese.
 */
import type * as english from '@/i18n/en-US/ui/trial';

/**
 * The hints contrast a quick claim, one reward for one attempt, with a fight that doubles it.
 */
export const trial: typeof english.trial = {
  claimDirect: 'Nhận nhanh',
  claimHint: 'Bỏ qua trận và nhận một phần thưởng. Tốn 1 lượt.',
  matchHint: 'Thắng nhận thưởng gấp đôi; thua không mất lượt. Đối thủ có lực chiến tương đương.',
  skipBattle: 'Bỏ qua trận',
  trialExp: 'Thử luyện EXP',
  trialGold: 'Thử luyện Vàng',
  trialHero: 'Thử luyện Anh hùng',
};
