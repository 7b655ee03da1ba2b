/*
 * Names the theme colours and corner radius in Vietnamese.
 */
import type * as english from '@/i18n/en-US/ui/theme';

/**
 * color also holds its own label, so listing its keys yields more than colours.
 */
export const theme: typeof english.theme = {
  color: {
    blue: 'Lam',
    cyan: 'Ngọc',
    green: 'Lục',
    label: 'Màu sắc',
    orange: 'Cam',
    red: 'Đỏ',
    rose: 'Hồng',
    violet: 'Tím',
    yellow: 'Vàng',
    zinc: 'Xám',
  },
  radius: 'Độ bo góc',
  title: {
    label: 'Chủ đề',
    sub: 'Chọn màu sắc và góc bo của giao diện',
  },
};
