/*
 * Supplies the Thai texts for entering passwords and for sending and checking a verification code.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

/**
 * code holds the messages about the code itself, while sendCode and resendCode are the wordings
 * for the first and the repeated request.
 */
export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'รูปแบบรหัสยืนยันไม่ถูกต้อง',
    sent: 'ส่งรหัสยืนยันแล้ว',
  },
  confirmPassword: 'ยืนยันรหัสผ่าน',
  currentPassword: {
    label: 'รหัสผ่านปัจจุบัน',
    placeholder: 'กรอกรหัสผ่านปัจจุบัน',
  },
  password: 'รหัสผ่าน',
  resendCode: 'ส่งรหัสอีกครั้ง',
  sendCode: 'ส่งรหัส',
};
