import { currentTranslation, toPlainText } from '@/i18n-shared';
import { DISPLAY_NAME_PATTERN, LOGIN_NAME_PATTERN, displayWidth, isEmail } from '../texts';

/** What is wrong with a field, in words; true when nothing is. */
type FieldRule = (value: string, form: Record<string, unknown>) => string | true;

const texts = () => currentTranslation.t.ui;

/** Also the account field of the sign-in, which takes an e-mail address as well. */
export const usernameRule: FieldRule = (value) => {
  const { username } = texts().auth;
  if (value.length < 3) return toPlainText(username.min(3));
  if (value.length > 50) return toPlainText(username.max(50));
  return LOGIN_NAME_PATTERN.test(value) || username.regex;
};

export const passwordRule: FieldRule = (value) => {
  const { password } = texts().auth;
  if (value.length < 6) return toPlainText(password.min(6));
  return value.length <= 20 || toPlainText(password.max(20));
};

export const confirmPasswordRule: FieldRule = (value, { password }) =>
  value === password || texts().auth.password.notMatch;

export const emailRule: FieldRule = (value) => isEmail(value) || texts().auth.email.invalid;

export const codeRule: FieldRule = (value) => /^\d{6}$/.test(value) || texts().verifyCode.code.invalid;

const PLAYER_NAME_MIN_WIDTH = 4;
export const PLAYER_NAME_MAX_WIDTH = 16;

export const playerNameRule: FieldRule = (value) => {
  const { name } = texts().player;
  const width = displayWidth(value);
  if (width < PLAYER_NAME_MIN_WIDTH) return toPlainText(name.minWidth(PLAYER_NAME_MIN_WIDTH));
  if (width > PLAYER_NAME_MAX_WIDTH) return toPlainText(name.maxWidth(PLAYER_NAME_MAX_WIDTH));
  return DISPLAY_NAME_PATTERN.test(value) || name.invalid;
};
