/*
 * Sends the two requests of a password reset: one asks for a code by e-mail, the other submits
 * that code with the new password. Errors go to `emitNetError`, so callers only check for an empty
 * or false result.
 */
import { resolve } from '@/core/container';
import { HttpClient, emitNetError } from '@/net/http-client';
import {
  AuthResetPasswordRequest,
  AuthResetPasswordResponse,
  AuthResetPasswordSendCodeRequest,
  AuthResetPasswordSendCodeResponse,
} from '@/net/messages';
import type { RecordClass } from '@/net/record';

const sendRequest = <T extends object>(request: object, type: RecordClass<T>) =>
  resolve(HttpClient).request(request, type, emitNetError, null);

export const PasswordResetApi = {
  async resetPasswordSendCode(email: string) {
    const request = AuthResetPasswordSendCodeRequest.create({ email });
    // A missing response and a time of 0 both become null, which `useCodeSender` takes as "no code
    // was sent".
    return (await sendRequest(request, AuthResetPasswordSendCodeResponse))?.resendAt || null;
  },
  resetPassword: async (email: string, code: string, password: string) =>
    !!(await sendRequest(
      AuthResetPasswordRequest.create({ email, code, password }),
      AuthResetPasswordResponse,
    )),
};
