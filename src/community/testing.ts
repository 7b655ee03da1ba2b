import { vi } from 'vitest';
import { provide } from '@/core/container';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';

interface Question<T = object> {
  request: T;
  options?: RequestOptions;
  reply(answer: object | null): void;
}

/** Replaces the server. Each request waits until the test responds. */
export function hearQuestions() {
  const asked: Question[] = [];
  const defaultErrorHandler = vi.fn();
  const request = (question: object, _: unknown, options?: RequestOptions) =>
    new Promise((reply) => asked.push({ request: question, options, reply }));
  provide(RsocketClient, { request, defaultErrorHandler } as unknown as RsocketClient);
  /** All requests of one type so far. */
  const questions = <T extends object>(type: { new (): T }) =>
    asked.filter((each): each is Question<T> => each.request instanceof type);
  return { questions, defaultErrorHandler };
}
