/** A failed HTTP request. `ErrorNormalizer` converts it to a `NetError`. */
export class HttpFailure extends Error {
  constructor(
    readonly reason: 'network' | 'timeout' | 'status',
    message: string,
    readonly status?: number,
    readonly body?: unknown,
  ) {
    super(message);
  }
}
