import { ErrorCode } from '@/proto-enums';

/** Thrown if a request is invalid or not allowed. The client shows the message that belongs to `code`. */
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
