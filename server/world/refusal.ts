import { ErrorCode } from '@/proto-enums';

/** The error of a request that is invalid or not allowed. The client shows the text of `code`. */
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
