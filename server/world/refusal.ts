import { ErrorCode } from '@/proto-enums';

/** A request that the rules forbid. The client shows the text of the code. */
export class Refusal extends Error {
  constructor(
    readonly code: ErrorCode,
    readonly status: number,
  ) {
    super(ErrorCode[code]);
  }
}

export function refuse(code: ErrorCode, status = 400): never {
  throw new Refusal(code, status);
}
