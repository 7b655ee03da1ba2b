import { ErrorMessage } from '@/net/messages';
import { toAlias } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { Refusal } from '../world/refusal';
import { serverState } from './server-state';

/** What the client is told of a failure; a fault of this server is shown here and stays vague there. */
export function errorBody(error: unknown) {
  if (!(error instanceof Refusal)) {
    console.error(error);
    serverState.faults++;
  }
  const code = error instanceof Refusal ? error.code : ErrorCode.ERROR;
  return toAlias(ErrorMessage.create({ code, message: ErrorCode[code] }));
}
