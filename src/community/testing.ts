import { vi } from 'vitest';
import { provide } from '@/core/container';
import type { NetErrorHandler } from '@/net/net-error';
import { RsocketClient } from '@/net/rsocket-client';

type Options = { errorHandler?: NetErrorHandler };
interface Question<T = object> {
  request: T;
  options?: Options;
  reply(answer: object | null): void;
}

/** In place of the server: every question waits until the test answers it. */
export function hearQuestions() {
  const asked: Question[] = [];
  const defaultErrorHandler = vi.fn();
  const request = (question: object, _: unknown, options?: Options) =>
    new Promise((reply) => asked.push({ request: question, options, reply }));
  provide(RsocketClient, { request, defaultErrorHandler } as unknown as RsocketClient);
  /** Those of one kind so far. */
  const questions = <T extends object>(type: { new (): T }) =>
    asked.filter((each): each is Question<T> => each.request instanceof type);
  return { questions, defaultErrorHandler };
}
