/*
 * Supplies the Arabic texts for signing in, registering and resetting a password. Fixed messages
 * are plain strings, while the length limits are templates, so the numbers come from the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The limit messages use حرفًا and حرفين because the counted noun is an object of the verb. A
 * limit of 6 takes `few` and gives "6 أحرف"; 20 takes `many` and gives "20 حرفًا".
 * `username.regex` lists the permitted symbols as fixed text, so it has to follow the validation
 * pattern. `userHint` tells players that signing in with an unknown name creates an account.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'اسم المستخدم أو البريد الإلكتروني',
  },
  backToLogin: 'العودة إلى تسجيل الدخول',
  email: {
    invalid: 'صيغة البريد الإلكتروني غير صالحة',
    label: 'البريد الإلكتروني',
  },
  forgotPassword: 'نسيت كلمة المرور؟',
  login: {
    agree: 'أوافق على',
    apple: 'الدخول عبر Apple',
    failed: 'فشل تسجيل الدخول',
    google: 'الدخول عبر Google',
    guest: 'الدخول كزائر',
    label: 'تسجيل الدخول',
    notSetUp: 'طريقة الدخول هذه غير مهيأة هنا. يُرجى اختيار طريقة أخرى.',
    terms: 'شروط الخدمة',
    user: 'تسجيل الدخول',
    userHint: 'يمكنك الدخول باسم المستخدم أو البريد الإلكتروني. إذا لم تكن مسجلًا بعد، يُنشأ لك حساب تلقائيًا.',
  },
  password: {
    label: 'كلمة المرور',
    max: createTemplate(
      'يجب ألا تتجاوز كلمة المرور {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    min: createTemplate(
      'يجب ألا تقل كلمة المرور عن {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    notMatch: 'كلمتا المرور غير متطابقتين',
    wrong: 'كلمة المرور غير صحيحة',
  },
  resetPassword: {
    code: {
      label: 'رمز التحقق',
    },
    label: 'إعادة تعيين كلمة المرور',
    success: 'تمت إعادة تعيين كلمة المرور. يُرجى تسجيل الدخول بكلمة المرور الجديدة.',
  },
  username: {
    max: createTemplate(
      'يجب ألا يتجاوز اسم المستخدم {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    min: createTemplate(
      'يجب ألا يقل اسم المستخدم عن {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    regex: 'يمكن أن يحتوي اسم المستخدم على أرقام وحروف والرموز @._%+-',
  },
};
