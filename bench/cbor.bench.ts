/**
 * Compares our CBOR codec with a general one. Ours also converts between records and the wire format, but should be as
 * fast.
 */

import { Encoder } from 'cbor-x';
import { cborCodecFactory } from '@/net/cbor';
import { type RecordClass, toAlias } from '@/net/record';
import { battleOf, heroList } from './messages';

const general = new Encoder({ useRecords: false, mapsAsObjects: true });

/** Returns the best times in ms. The runs alternate, so that other programs affect both codecs equally. */
function compareTimes(...candidates: (() => unknown)[]) {
  const best = candidates.map(() => Infinity);
  for (let round = 0; round < 300; round++)
    candidates.forEach((work, index) => {
      const start = performance.now();
      for (let i = 0; i < 20; i++) work();
      best[index] = Math.min(best[index]!, (performance.now() - start) / 20);
    });
  return best as [number, number];
}

function report(label: string, [ours, theirs]: [number, number]) {
  const micro = (time: number) => `${(time * 1000).toFixed(0)} µs`;
  console.log(`${label}: ${micro(ours)}, cbor-x ${micro(theirs)}, ratio ${(theirs / ours).toFixed(2)}`);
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
    compareTimes(
      () => codec.encode(message),
      () => general.encode(plain),
    ),
  );
  report(
    `decode ${name}`,
    compareTimes(
      () => codec.decode(bytes),
      () => general.decode(bytes) as unknown,
    ),
  );
}
