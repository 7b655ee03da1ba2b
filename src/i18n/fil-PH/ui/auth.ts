/*
 * Covers the Filipino text for signing in, resetting a password and reporting invalid account
 * input. Length messages are templates so that the limits come from the calling code, while the
 * other messages are fixed.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * A minimum of 8 passed to password.min yields "Ang password ay dapat may hindi bababa sa 8
 * character", so the limit is not repeated in the translation. username.regex is different: it
 * lists the permitted characters by hand and must be edited whenever that validation rule changes.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Username o Email',
  },
  backToLogin: 'Bumalik sa pag-login',
  email: {
    invalid: 'Hindi wasto ang format ng email',
    label: 'Email',
  },
  forgotPassword: 'Nakalimutan ang password?',
  login: {
    agree: 'Sumasang-ayon ako sa',
    apple: 'Apple Login',
    failed: 'Nabigo ang pag-login',
    google: 'Google Login',
    guest: 'Mag-login bilang Bisita',
    label: 'Mag-login',
    notSetUp: 'Hindi naka-set up dito ang paraang ito ng pag-sign in. Pumili ng iba.',
    terms: 'Mga Tuntunin ng Serbisyo',
    user: 'Mag-login',
    userHint:
      'Maaari kang mag-login gamit ang username o email. Awtomatikong gagawa ng account kung hindi ka pa nakarehistro.',
  },
  password: {
    label: 'Password',
    max: createTemplate('Ang password ay hindi dapat lumampas sa {1} character'),
    min: createTemplate('Ang password ay dapat may hindi bababa sa {1} character'),
    notMatch: 'Hindi magkatugma ang mga password',
    wrong: 'Maling password',
  },
  resetPassword: {
    code: {
      label: 'Verification Code',
    },
    label: 'I-reset ang Password',
    success: 'Na-reset na ang password. Mag-login gamit ang bago mong password.',
  },
  username: {
    max: createTemplate('Ang username ay hindi dapat lumampas sa {1} character'),
    min: createTemplate('Ang username ay dapat may hindi bababa sa {1} character'),
    regex: 'Maaaring may numero, letra, at @._%+- ang username',
  },
};
