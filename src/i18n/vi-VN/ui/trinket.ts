/*
 * Holds Vietnamese text for the trinket codex, disassembly, reverting and upgrades.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * star and starTitle concern strengthening, tierTitle a tier upgrade; the wording keeps them
 * distinct.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Không có trang sức phù hợp',
    label: 'Codex',
    title: 'Codex trang sức',
  },
  disassemble: {
    label: 'Phân giải',
    title: 'Phân giải trang sức',
  },
  maxTier: 'Đã đạt bậc tối đa',
  revert: {
    label: 'Hoàn nguyên',
    title: 'Hoàn nguyên trang sức',
  },
  select: 'Chọn',
  upgrade: {
    star: 'Cường hóa',
    starTitle: 'Cường hóa trang sức',
    tierTitle: 'Nâng cấp trang sức',
  },
};
