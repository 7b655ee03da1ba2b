/*
 * Provides Vietnamese text for hunting treasure lords, their rewards and summoning one directly.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * [item:10017] appears in both helpTips and summonBossTip, which describe the same summon that
 * costs no hunt attempt, so update the two together and leave the token untranslated.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'Thưởng tấn công',
  bossGain: 'Thưởng boss',
  empty: 'Không có lãnh chúa kho báu',
  helpTips: [
    'Bạn thấy được lãnh chúa kho báu do bạn bè và thành viên bang hội phát hiện',
    'Tấn công lãnh chúa kho báu để nhận điểm; thưởng tuần phát theo xếp hạng điểm',
    'Dùng [item:10017] để triệu hồi ngay một lãnh chúa kho báu mà không tốn lượt săn',
  ],
  hunt: 'Săn',
  killGain: 'Thưởng hạ gục',
  ownerGain: 'Thưởng phát hiện',
  ownerGainTip: 'Khi boss bị hạ, phần thưởng được gửi qua thư cho người phát hiện',
  regenTime: 'Hồi lượt',
  skipBattle: 'Bỏ qua trận',
  summon: 'Triệu hồi',
  summonBossTip: 'Dùng [item:10017] triệu hồi thẳng một lãnh chúa kho báu mà không tốn lượt săn',
};
