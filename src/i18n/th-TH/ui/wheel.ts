/*
 * Supplies the Thai texts for the prize wheel in its basic and premium forms.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The multiplication sign is already part of button, so {1} takes only the number of spins: 10
 * gives ×10. The currencies in the first help tip are fixed text.
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('หมุน ×{1}'),
  buyLuckySilver: 'ซื้อเหรียญนำโชคเงิน',
  helpTips: [
    'ใช้เหรียญนำโชคเงินหรือเพชรหมุนรับรางวัล',
    'วงล้อพรีเมียมให้รางวัลดีกว่าแต่ใช้มากกว่าต่อครั้ง',
    'เป้าหมายการหมุนรายสัปดาห์ให้รางวัลเพิ่ม',
  ],
  refreshTitle: 'ยืนยันรีเฟรช',
  skipAnim: 'ข้ามแอนิเมชัน',
  weeklySpins: 'หมุนสัปดาห์นี้',
  wheelBasic: 'พื้นฐาน',
  wheelPremium: 'พรีเมียม',
};
