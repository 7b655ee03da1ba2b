import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

export const artifact: typeof english.artifact = {
  activate: 'Aktifkan',
  helpTips: [
    'Atribut artifak berkuat kuasa untuk semua wira dalam barisan anda.',
    'Selesaikan tugas artifak untuk membukanya; naikkan tahap dan peringkat supaya lebih kuat.',
  ],
  questList: 'Tugas Artifak',
  resetTips: 'Set semula memulangkan semua bahan kecuali Emas',
  select: 'Pilih',
  tier: {
    attr: createTemplate('Atribut Peringkat {1}'),
    label: 'Peringkat',
    tips: 'Menaikkan peringkat memerlukan tahap tertentu',
    upgrade: 'Naik Peringkat',
  },
};
