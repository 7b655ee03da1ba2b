/** Why a call of the HTTP channel failed, before anyone has read what the server says about it. */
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
