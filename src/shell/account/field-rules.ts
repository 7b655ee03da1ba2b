/*
 * Validation rules for the account forms, in the shape react-hook-form expects: true if the value
 * passes, otherwise the message to show.
 */
import { LOGIN_NAME_PATTERN, isEmail } from '@/core/texts';
import { currentTranslation, toPlainText } from '@/i18n-shared';

/** Returns true or an error message. */
type FieldRule = (value: string, form: Record<string, unknown>) => string | true;

/**
 * A function, so that each check uses the language chosen at that time instead of the one at
 * startup.
 */
const texts = () => currentTranslation.t.ui;

/** Accepts e-mail addresses, too, because the sign-in form also uses this rule. */
export const usernameRule: FieldRule = (value) => {
  const { username } = texts().auth;
  if (value.length < 3) return toPlainText(username.min(3));
  if (value.length > 50) return toPlainText(username.max(50));
  return LOGIN_NAME_PATTERN.test(value) || username.regex;
};

/**
 * 6 and 20 characters both pass; 5 give the first message and 21 the second.
 */
export const passwordRule: FieldRule = (value) => {
  const { password } = texts().auth;
  if (value.length < 6) return toPlainText(password.min(6));
  return value.length <= 20 || toPlainText(password.max(20));
};

export const confirmPasswordRule: FieldRule = (value, { password }) =>
  value === password || texts().auth.password.notMatch;

export const emailRule: FieldRule = (value) => isEmail(value) || texts().auth.email.invalid;

export const codeRule: FieldRule = (value) => /^\d{6}$/.test(value) || texts().verifyCode.code.invalid;
