/*
 * Turns a thrown value into the error record for the client: a `Refusal` keeps its own code, and
 * anything else becomes `ErrorCode.ERROR` and is counted.
 */
import { ErrorMessage } from '@/net/messages';
import { toAlias } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { Refusal } from '../world/refusal';
import { serverState } from './server-state';

/** Unexpected errors are logged. The client receives no details. */
export function errorBody(error: unknown) {
  if (!(error instanceof Refusal)) {
    console.error(error);
    serverState.unexpectedErrors++;
  }
  const code = error instanceof Refusal ? error.code : ErrorCode.ERROR;
  // The message is the name of the code, not the text of the error.
  return toAlias(ErrorMessage.create({ code, message: ErrorCode[code] }));
}
