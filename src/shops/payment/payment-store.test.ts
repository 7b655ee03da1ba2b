/*
 * Tests how the payment store combines pushed payments with the loaded list, and when it opens the
 * update dialog. Pushes travel as encoded messages over the event bus, while the list comes from a
 * mocked client. The listener for `cmds` and the dialog both write to `happened`, so its order
 * shows what ran first. All tests share one store, which is disposed and initialized again before
 * each of them.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { registerStoreStarter } from '@/core/store-tiers';
import { cborCodecFactory } from '@/net/cbor';
import { RsocketClient } from '@/net/rsocket-client';
import { PaymentProvider, PaymentStatus } from '@/proto-enums';
import { PaymentListResponse, PaymentPb, PaymentUpdateMessage } from './messages';
import { paymentStore } from './payment-store';

const { google, paypal } = PaymentProvider;
const { approved, completed } = PaymentStatus;
const order = (id: string, createdAt: number, fields: Partial<PaymentPb> = {}) =>
  PaymentPb.create({ id, createdAt, provider: google, cfgId: 100999, status: approved, ...fields });

const request = vi.fn();
const happened: unknown[] = [];
const stop = eventBus.on('cmds', async (_, mode) => {
  // Recording a little later proves that the store waits for this listener. Otherwise the entry of
  // the dialog would come first.
  await Promise.resolve();
  happened.push(mode);
});
paymentStore.registerUpdateDialog(({ id, status }) => happened.push([id, status]));
registerStoreStarter(async () => true);

beforeEach(async () => {
  provide(RsocketClient, { request, connectorId: 'here' } as unknown as RsocketClient);
  paymentStore.dispose();
  await paymentStore.initialize();
  // Comes last, so that entries from the start of the store don't count.
  happened.length = 0;
});
afterAll(stop);

const push = (payment: PaymentPb, results?: CmdResultsPb) => {
  const message = cborCodecFactory
    .createCodec(PaymentUpdateMessage)
    .encode(PaymentUpdateMessage.create({ payment, results }));
  return eventBus.emit('request', PaymentUpdateMessage.PATH, message, 'here');
};
const listed = () => paymentStore.payments.map(({ id, status }) => [id, status]);

it('applies a pushed purchase once, before the dialog opens', async () => {
  await push(order('1', 1, { status: completed }), CmdResultsPb.create({ results: [] }));
  expect(happened).toEqual(['none', ['1', completed]]);
});

it('opens only one dialog for an unfinished payment that is pushed several times', async () => {
  await push(order('1', 1));
  // Same status and no results: the payment is updated, but no dialog opens. The next push changes
  // the status, so it opens one.
  await push(order('1', 1, { updatedAt: 2 }));
  await push(order('1', 1, { status: completed }));
  expect(happened).toEqual([
    ['1', approved],
    ['1', completed],
  ]);
});

it("sorts orders by date and skips those that can't be shown", async () => {
  const payments = [
    order('1', 100),
    order('2', 300),
    order('3', 400, { provider: paypal }),
    order('4', 500, { cfgId: 1 }),
    order('5', 200),
  ];
  // Payment 3 has an unsupported provider and payment 4 an unknown product, so both are dropped.
  // The others are sorted by 300, 200 and 100.
  request.mockResolvedValue(PaymentListResponse.create({ payments }));
  await paymentStore.syncData();
  await push(order('5', 200, { status: completed }));
  // This payment can't be shown, but its results still have to be applied: 'none' is recorded
  // without a dialog after it.
  await push(order('6', 600, { provider: paypal }), CmdResultsPb.create({ results: [] }));
  expect(listed()).toEqual([
    ['2', approved],
    ['5', completed],
    ['1', approved],
  ]);
  expect(happened).toEqual([['5', completed], 'none']);
});

it('keeps a payment that is pushed while the list is loading, without loading the list again', async () => {
  const list = deferred<PaymentListResponse>();
  request.mockReturnValue(list.promise);
  const load = paymentStore.syncData();
  // The push must come after the store has noted the payments it knows. Otherwise it wouldn't
  // count as new and the list would replace it.
  await vi.waitFor(() => expect(request).toHaveBeenCalled());
  await push(order('1', 1, { status: completed }));
  // The list still contains payment 1 as `approved`. The pushed status wins.
  list.resolve(PaymentListResponse.create({ payments: [order('1', 1), order('2', 2)] }));
  await load;
  expect(listed()).toEqual([
    ['2', approved],
    ['1', completed],
  ]);
  expect(paymentStore.synced).toBe(true);
});
