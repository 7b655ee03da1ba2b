/*
 * Supplies the Thai names of the theme colours and the labels of the theme settings.
 */
import type * as english from '@/i18n/en-US/ui/theme';

/**
 * The type demands the same keys as English, so a colour added there does not compile until it is
 * named here.
 */
export const theme: typeof english.theme = {
  color: {
    blue: 'น้ำเงิน',
    cyan: 'ฟ้า',
    green: 'เขียว',
    label: 'สี',
    orange: 'ส้ม',
    red: 'แดง',
    rose: 'ชมพู',
    violet: 'ม่วง',
    yellow: 'เหลือง',
    zinc: 'เทา',
  },
  radius: 'ความโค้งมุม',
  title: {
    label: 'ธีม',
    sub: 'เลือกสีและมุมของหน้าจอ',
  },
};
