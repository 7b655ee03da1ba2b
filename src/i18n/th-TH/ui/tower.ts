/*
 * Supplies the Thai texts for the tower, its replays and its help tips.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * The five-floor treasure step and the 30-minute refill are plain text here and must be edited by
 * hand if those rules change.
 */
export const tower: typeof english.tower = {
  helpTips: ['ทุกชั้นที่ผ่านให้รางวัล และทุกห้าชั้นมีสมบัติ', 'ได้สิทธิ์คืนหนึ่งครั้งทุก 30 นาที'],
  regenTime: 'ครั้งถัดไป',
  replays: 'รีเพลย์',
  replaysEmpty: 'ชั้นนี้ยังไม่มีรีเพลย์',
  watch: 'ดู',
  times: 'จำนวนครั้ง',
};
