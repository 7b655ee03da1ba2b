/*
 * Checks that an order moves through its statuses without paying out twice, and that declined
 * orders pay nothing but stay in the list.
 */
import { expect, it } from 'vitest';
import { PaymentStatus } from '@/proto-enums';
import { PaymentListRequest, type PaymentListResponse } from '@/shops/payment/messages';
import { createWorldWithPlayer } from '../../testing';
import { updateOrder } from './payment';

const { approved, completed, declined } = PaymentStatus;

it('a purchase gives its diamonds once, when the payment is completed', async () => {
  const { player, send } = await createWorldWithPlayer();
  const before = player.profile.diamond;
  const held = () => player.profile.diamond - before;
  const { id } = updateOrder(player, { cfgId: 100999, status: approved });
  expect(held()).toBe(0);
  // The second update finds the order already completed, so the total is 1150 and not 2300.
  for (const status of [completed, completed]) updateOrder(player, { id, status });
  expect(held()).toBe(1150);
  updateOrder(player, { cfgId: 200101, status: declined });
  expect(held()).toBe(1150);
  const { payments } = await send<PaymentListResponse>(PaymentListRequest.create({}));
  // Amounts are strings in millionths: a price of 9.99 becomes '9990000'.
  expect(payments!.map(({ status, amountMicros }) => [status, amountMicros])).toEqual([
    [completed, '9990000'],
    [declined, '4990000'],
  ]);
});
