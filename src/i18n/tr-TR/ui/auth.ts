/*
 * Holds the Turkish texts for login, registration hints and password reset, with templates where a
 * length limit is filled in.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The limits in min and max are inclusive: with 8, min reads "Şifre en az 8 karakter olmalı", so
 * exactly 8 passes. username.regex writes out the permitted characters itself and must change
 * along with the validation pattern. login.agree ends in a colon because the name of the terms is
 * meant to follow it.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Kullanıcı Adı veya E-posta',
  },
  backToLogin: 'Girişe dön',
  email: {
    invalid: 'Geçersiz e-posta biçimi',
    label: 'E-posta',
  },
  forgotPassword: 'Şifrenizi mi unuttunuz?',
  login: {
    agree: 'Kabul ediyorum:',
    apple: 'Apple ile giriş yap',
    failed: 'Giriş başarısız',
    google: 'Google ile giriş yap',
    guest: 'Misafir Girişi',
    label: 'Giriş Yap',
    notSetUp: 'Bu giriş yöntemi burada kurulu değil. Lütfen başka birini seçin.',
    terms: 'Hizmet Şartları',
    user: 'Giriş Yap',
    userHint:
      'Kullanıcı adı veya e-posta ile giriş yapabilirsiniz. Kayıtlı değilseniz hesap otomatik oluşturulur.',
  },
  password: {
    label: 'Şifre',
    max: createTemplate('Şifre {1} karakteri geçmemeli'),
    min: createTemplate('Şifre en az {1} karakter olmalı'),
    notMatch: 'Şifreler eşleşmiyor',
    wrong: 'Şifre hatalı',
  },
  resetPassword: {
    code: {
      label: 'Doğrulama Kodu',
    },
    label: 'Şifreyi Sıfırla',
    success: 'Şifre sıfırlandı. Lütfen yeni şifrenizle giriş yapın.',
  },
  username: {
    max: createTemplate('Kullanıcı adı {1} karakteri geçmemeli'),
    min: createTemplate('Kullanıcı adı en az {1} karakter olmalı'),
    regex: 'Kullanıcı adı rakam, harf ve @._%+- içerebilir',
  },
};
