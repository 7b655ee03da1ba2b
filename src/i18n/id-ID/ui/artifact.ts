/*
 * Holds the Indonesian text of the artifact screen, with one template for the tier number.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * resetTips promises that all materials except gold come back, so it must be kept in step with the
 * actual refund rule.
 */
export const artifact: typeof english.artifact = {
  activate: 'Aktifkan',
  helpTips: [
    'Stat artefak berlaku untuk semua hero di formasi Anda.',
    'Selesaikan misi artefak untuk membukanya; naikkan level dan tier agar makin kuat.',
  ],
  questList: 'Misi Artefak',
  resetTips: 'Reset mengembalikan semua bahan kecuali Emas',
  select: 'Pilih',
  tier: {
    attr: createTemplate('Atribut Tier {1}'),
    label: 'Tier',
    tips: 'Menaikkan tier memerlukan level tertentu',
    upgrade: 'Naik Tier',
  },
};
