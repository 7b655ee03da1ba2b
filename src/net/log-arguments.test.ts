/*
 * Checks that a record with a secret reaches the logger by its class name alone, while other
 * records are passed on as they are.
 */
import { expect, test } from 'vitest';
import { HeroLevelUpRequest } from '@/hero/messages';
import { toLogArguments } from './log-arguments';
import {
  AuthGuestRequest,
  AuthLoginRequest,
  AuthProviderRequest,
  AuthTokenResponse,
  ErrorMessage,
  UserBindEmailRequest,
  UserBindEmailSendCodeResponse,
  UserChangePasswordRequest,
} from './messages';

// One matching field hides the whole record: in the last row, `password` also keeps `current` out
// of the log.
test.each([
  AuthLoginRequest.create({ username: 'ann', password: 'p' }),
  AuthGuestRequest.create({ deviceId: 'd' }),
  AuthProviderRequest.create({ provider: 2, credential: 'c' }),
  AuthTokenResponse.create({ accessToken: 'a', expiresIn: 1 }),
  UserBindEmailRequest.create({ email: 'a@b.c', code: '123456' }),
  UserBindEmailSendCodeResponse.create({ resendAt: 1, devCode: '123456' }),
  UserChangePasswordRequest.create({ current: 'x', password: 'y' }),
])('logs only the name of a record with a secret: %o', (record) => {
  expect(toLogArguments(record)).toHaveLength(1);
});

// A field named `code` counts as a secret only if it holds text, so the numeric error code 5 is
// still logged.
test.each([HeroLevelUpRequest.create({ level: 20 }), ErrorMessage.create({ code: 5 })])(
  'logs all other records completely: %o',
  (record) => expect(toLogArguments(record)[1]).toBe(record),
);
