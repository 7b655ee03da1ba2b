/*
 * Holds the Thai text for signing in, validating credentials and resetting a password. Length
 * messages take their limit as {1}, so the numbers stay with the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * `username.regex` spells out the accepted characters (digits, letters and @._%+-), so it must
 * change along with the validation pattern. `userHint` tells players that signing in with an
 * unregistered name creates an account, which makes a mistyped name worth noticing.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'ชื่อผู้ใช้หรืออีเมล',
  },
  backToLogin: 'กลับไปเข้าสู่ระบบ',
  email: {
    invalid: 'รูปแบบอีเมลไม่ถูกต้อง',
    label: 'อีเมล',
  },
  forgotPassword: 'ลืมรหัสผ่าน?',
  login: {
    agree: 'ฉันยอมรับ',
    apple: 'เข้าสู่ระบบด้วย Apple',
    failed: 'เข้าสู่ระบบล้มเหลว',
    google: 'เข้าสู่ระบบด้วย Google',
    guest: 'เข้าเล่นแบบผู้เยี่ยมชม',
    label: 'เข้าสู่ระบบ',
    notSetUp: 'ยังไม่ได้ตั้งค่าวิธีเข้าสู่ระบบนี้ที่นี่ กรุณาเลือกวิธีอื่น',
    terms: 'ข้อกำหนดการใช้บริการ',
    user: 'เข้าสู่ระบบ',
    userHint: 'เข้าสู่ระบบด้วยชื่อผู้ใช้หรืออีเมล หากยังไม่ได้ลงทะเบียน ระบบจะสร้างบัญชีให้อัตโนมัติ',
  },
  password: {
    label: 'รหัสผ่าน',
    max: createTemplate('รหัสผ่านต้องไม่เกิน {1} ตัวอักษร'),
    min: createTemplate('รหัสผ่านต้องมีความยาวอย่างน้อย {1} ตัวอักษร'),
    notMatch: 'รหัสผ่านไม่ตรงกัน',
    wrong: 'รหัสผ่านไม่ถูกต้อง',
  },
  resetPassword: {
    code: {
      label: 'รหัสยืนยัน',
    },
    label: 'รีเซ็ตรหัสผ่าน',
    success: 'รีเซ็ตรหัสผ่านแล้ว กรุณาเข้าสู่ระบบด้วยรหัสใหม่',
  },
  username: {
    max: createTemplate('ชื่อผู้ใช้ต้องไม่เกิน {1} ตัวอักษร'),
    min: createTemplate('ชื่อผู้ใช้ต้องมีความยาวอย่างน้อย {1} ตัวอักษร'),
    regex: 'ชื่อผู้ใช้ใช้ได้เฉพาะตัวเลข ตัวอักษร และ @._%+-',
  },
};
