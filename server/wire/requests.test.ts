/*
 * Sends every registered request type except account deletion with odd but correctly typed values,
 * and expects a response or a `Refusal`, never another error. `strangeRequest` and `strangeValue`
 * call each other to fill the fields from the declared shape of a type. A second player, who sends
 * nothing, shows whether requests leak into the data of others.
 */
import { expect, test, vi } from 'vitest';
import { SeededRandom } from '@/core/seeded-random';
import { UserDeleteRequest } from '@/net/messages';
import type { AnyRecordClass, FieldInfo, WireMap } from '@/net/record';
import { guilds } from '../features/guild/guilds';
import { addTestPlayer, createWorldWithPlayer } from '../testing';
import { Refusal } from '../world/refusal';
import { requestTypes } from './routes';

/** Every JavaScript object inherits these properties, so `record[id]` is defined even if the record is empty. */
const INHERITED = ['__proto__', 'constructor', 'toString', 'hasOwnProperty'];
const IDS = [...INHERITED, ''];
const NUMBERS = [0, 1, 2, 3, 99, -1, 0.5, 1e15, NaN];

/**
 * Each pick gets a new seed, and the count starts at 0, so every run goes through the same seeds.
 */
let seed = 0;
const pick = <T>(list: readonly T[]) => SeededRandom.randomOne(seed++, list);

const strangeRequest = ({ shape }: AnyRecordClass, depth = 0): WireMap =>
  Object.fromEntries(shape.fields.map((field) => [field.key, strangeValue(field, depth)]));

function strangeValue({ kind, of }: FieldInfo, depth: number) {
  if (of) {
    // The limit ends types that contain themselves: records are filled down to depth 3, and those
    // below stay empty.
    const nested = depth < 3 ? strangeRequest(of(), depth + 1) : {};
    return kind === 'records' ? [nested] : nested;
  }
  const value = kind.startsWith('text')
    ? pick(IDS)
    : kind === 'boolean'
      ? pick([true, false])
      : pick(NUMBERS);
  // A kind that ends in `s` is a list, so it gets an array with one item.
  return kind.endsWith('s') ? [value] : value;
}

test('requests with random values are handled or refused, and change no other player', async () => {
  const { player: other } = await createWorldWithPlayer();
  // A deep copy, because `other` is the live object that a faulty handler would change.
  const before = structuredClone(other);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Don't delete the account, because all later requests would then be refused.
  const types = requestTypes().filter((type) => type.PATH !== UserDeleteRequest.PATH);
  expect(types.length).toBeGreaterThan(300);
  for (let round = 0; round < 10; round++) {
    const { player, send } = await addTestPlayer(`Stranger${round}`);
    const [guildId] = Object.keys(guilds());
    // High levels and plenty of money let requests get past such checks and reach more of the
    // handlers.
    Object.assign(player.profile, {
      level: 60,
      vipLevel: 9,
      diamond: 1e9,
      gold: 1e12,
      crystal: 1e9,
      guildId,
    });
    // All types of a round go to the same player, so each request meets what the earlier ones left
    // behind.
    for (const type of types) {
      const request = strangeRequest(type);
      // A refusal counts as success. Any other error is kept, so that the assertion can show it
      // with its request.
      const failure = await send(type.fromAlias(request)).then(
        () => null,
        (error: unknown) => (error instanceof Refusal ? null : error),
      );
      expect(failure, `${type.PATH} ${JSON.stringify(request)}`).toBeNull();
    }
  }
  // A write to `record['constructor']` without an own entry would land on the shared `Object` and
  // leave a key there.
  expect([Object.prototype, Object, Object.prototype.toString].flatMap(Object.keys)).toEqual([]);
  // Fields may be added to `other`, but the earlier ones must keep their values.
  expect(other).toMatchObject(before);
});
