import { describe, expect, it } from 'vitest';
import {
  family,
  flag,
  number,
  pb,
  record,
  type RecordClass,
  recordMeta,
  records,
  request,
  subtype,
  text,
  toAlias,
} from './record';

class ShapePb extends family('ShapePb', 'type', { type: number('a'), note: text('b') }) {}
class CirclePb extends subtype(ShapePb, 'CirclePb', 1, { radius: number('c') }) {}
class GroupPb extends subtype(ShapePb, 'GroupPb', [2, 3], {
  children: records('c', (): RecordClass<ShapePb> => ShapePb),
  closed: flag('e'),
}) {}
class DrawRequest extends request('DrawRequest', '/api/draw', {
  shapes: records('b', () => ShapePb),
  frame: record('a', () => FramePb),
}) {}
class FramePb extends pb('FramePb', { width: number('d') }) {}

describe('records', () => {
  it('write every field under its letter and read back as what they were', () => {
    const draw = DrawRequest.create({
      frame: { width: 4 },
      shapes: [
        CirclePb.create({ type: 1, radius: 2 }),
        GroupPb.create({ type: 3, closed: true, children: [{ type: 1 }] }),
      ],
    });
    const wire = {
      a: { d: 4 },
      b: [
        { a: 1, c: 2 },
        { a: 3, c: [{ a: 1 }], e: true },
      ],
    };
    expect(toAlias(draw)).toEqual(wire);

    const read = DrawRequest.fromAlias(wire);
    const [circle, group] = read.shapes!;
    expect(circle).toEqual(expect.objectContaining({ type: 1, radius: 2 }));
    expect([circle instanceof CirclePb, circle instanceof ShapePb, circle instanceof GroupPb]).toEqual([
      true,
      true,
      false,
    ]);
    expect((group as GroupPb).children![0]).toEqual(expect.objectContaining({ type: 1 }));
    expect(toAlias(read)).toEqual(wire);
  });

  it('keep what they do not know: tags, keys, and keys that name the prototype', () => {
    const wire = JSON.parse('{"a": 99, "z": 7, "__proto__": {"hacked": 1}, "constructor": {}}') as object;
    for (const read of [ShapePb.fromAlias({ ...wire }), ShapePb.create({ ...wire, type: 99 })]) {
      expect(read).toBeInstanceOf(ShapePb);
      expect(recordMeta(read).class).toBe('ShapePb');
      expect(read.type).toBe(99);
      expect('hacked' in read).toBe(false);
      expect(toAlias(read)).toEqual(wire);
    }
  });
});
