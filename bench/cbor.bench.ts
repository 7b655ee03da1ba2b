/**
 * Our codec with records against a general one with plain maps: what ours does besides, the way between
 * record and wire form, should cost nothing.
 */

import { Encoder } from 'cbor-x';
import { cborCodecFactory } from '@/net/cbor';
import { type RecordClass, toAlias } from '@/net/record';
import { battleOf, heroList } from './messages';

const general = new Encoder({ useRecords: false, mapsAsObjects: true });

/** The best of many short runs, taken in turn so that other work on the machine disturbs both alike. */
function race(...works: (() => unknown)[]) {
  const best = works.map(() => Infinity);
  for (let round = 0; round < 300; round++)
    works.forEach((work, index) => {
      const start = performance.now();
      for (let i = 0; i < 20; i++) work();
      best[index] = Math.min(best[index]!, (performance.now() - start) / 20);
    });
  return best as [number, number];
}

function report(what: string, [ours, theirs]: [number, number]) {
  const micro = (time: number) => `${(time * 1000).toFixed(0)} µs`;
  console.log(`${what}: ${micro(ours)}, cbor-x ${micro(theirs)}, ratio ${(theirs / ours).toFixed(2)}`);
}

for (const [name, message] of [
  ['300 heroes', heroList(300)],
  ['battle of 30 rounds', battleOf(30)],
] as const) {
  const codec = cborCodecFactory.createCodec(message.constructor as RecordClass);
  const plain: unknown = JSON.parse(JSON.stringify(toAlias(message)));
  const bytes = codec.encode(message);
  report(
    `encode ${name}`,
    race(
      () => codec.encode(message),
      () => general.encode(plain),
    ),
  );
  report(
    `decode ${name}`,
    race(
      () => codec.decode(bytes),
      () => general.decode(bytes) as unknown,
    ),
  );
}
