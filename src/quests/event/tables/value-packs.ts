import { CondType, type EventType } from '@/proto-enums';
import { type Cmd, cmdCondValue } from '@/rules/commands';
import { condPaidId, makeValueId, suffixValueId } from '@/rules/conditions';
import type { EventFields, Gain } from './event-cfg';

const SCOPE = 'valuePack';

/** Each purchase adds 1 to a counter. This command subtracts 1 when the player claims the pack. */
const paidProductGain = (paymentId: number, scope: string): Cmd =>
  cmdCondValue(CondType.paidId, makeValueId(CondType.paidId, paymentId, scope), -1);

type Row = readonly [paymentId: number, limit: number, discount: number, gain: Gain];

/** Packs for real money. The player can buy each of them several times. */
export const valuePacks = (...rows: readonly Row[]): EventFields[EventType.valuePack] => ({
  cfgs: rows.map(([paymentId, limit, discount, gain], index) => ({
    id: index + 1,
    paymentId,
    cond: suffixValueId(condPaidId('>=', paymentId, 1), SCOPE),
    limit,
    discount,
    gain: [paidProductGain(paymentId, SCOPE), ...gain],
  })),
});
