/*
 * Supplies the Thai texts for trinkets: the codex, and the actions that dismantle, revert and
 * upgrade them.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * Inside a group, label is the short action word and title the longer heading. upgrade has two
 * headings, because raising stars and raising the tier are worded differently.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'ไม่มีเครื่องประดับที่ตรงกัน',
    label: 'สมุดภาพ',
    title: 'สมุดภาพเครื่องประดับ',
  },
  disassemble: {
    label: 'แยก',
    title: 'แยกเครื่องประดับ',
  },
  maxTier: 'ถึงขั้นสูงสุดแล้ว',
  revert: {
    label: 'คืนค่า',
    title: 'คืนค่าเครื่องประดับ',
  },
  select: 'เลือก',
  upgrade: {
    star: 'เสริม',
    starTitle: 'เสริมเครื่องประดับ',
    tierTitle: 'อัปเกรดเครื่องประดับ',
  },
};
