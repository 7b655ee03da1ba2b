import { ValueDeltaType } from '@/proto-enums';

/** A change to a number: `flat` adds the value, `scale` multiplies by it, `bonus` adds a percentage (0.1 is +10 %). */
export interface ValueDelta {
  type: ValueDeltaType;
  value: number;
}

const delta = (type: ValueDeltaType) => (value: number) => ({ type, value });
export const flatDelta = delta(ValueDeltaType.flat);
export const scaleDelta = delta(ValueDeltaType.scale);
export const bonusDelta = delta(ValueDeltaType.bonus);

export function applyDelta(base: number, { type, value }: ValueDelta) {
  switch (type) {
    case ValueDeltaType.flat:
      return base + value;
    case ValueDeltaType.scale:
      return base * value;
    case ValueDeltaType.bonus:
      return base * (1 + value);
    default:
      throw new Error(`Unknown delta type: ${JSON.stringify({ type, value })}`);
  }
}
