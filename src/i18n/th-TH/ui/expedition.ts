/*
 * Holds the Thai text for expeditions and their supplies.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * The numeric supply keys are part of the English shape; keep each number with its effect.
 */
export const expedition: typeof english.expedition = {
  helpTips: ['เลือกระดับความยาก แล้วผ่านจุดสำรวจเพื่อรับรางวัล', 'ใช้เสบียงฟื้นพลังงาน HP หรือชุบชีวิตฮีโร่ที่ล้ม'],
  skipBattle: 'ข้ามการต่อสู้',
  supply: {
    6: 'ฟื้นพลังงาน',
    7: 'ฟื้นฟู HP',
    8: 'ชุบชีวิตฮีโร่',
  },
};
