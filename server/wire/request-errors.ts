import { ErrorMessage } from '@/net/messages';
import { toAlias } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { Refusal } from '../world/refusal';
import { serverState } from './server-state';

/** Logs unexpected errors. Returns the response body with the error code and its name. */
export function handleRequestError(error: unknown) {
  if (!(error instanceof Refusal)) {
    console.error(error);
    serverState.unexpectedErrors++;
  }
  const code = error instanceof Refusal ? error.code : ErrorCode.ERROR;
  return toAlias(ErrorMessage.create({ code, message: ErrorCode[code] }));
}
