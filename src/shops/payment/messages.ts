/*
 * Defines the records for payments and local prices, the requests that load them and the message
 * that the server pushes about a payment. Each field has a short key that is unique only within
 * its own record: 'a' is `id` in `PaymentPb` but `cfgId` in `PaymentPricePb`.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, push, record, records, request, response, text } from '@/net/record';
import type { PaymentProvider, PaymentStatus } from '@/proto-enums';

export class PaymentPb extends struct('PaymentPb', {
  id: text('a'),
  paymentNo: text('b'),
  provider: number<PaymentProvider>('c'),
  cfgId: number('d'),
  status: number<PaymentStatus>('e'),
  createdAt: number('f'),
  updatedAt: number('g'),
  currency: text('h'),
  /** In millionths of the currency unit, as a decimal string. */
  amountMicros: text('i'),
}) {}

export class PaymentListRequest extends request('PaymentListRequest', '/api/payment/list', {}) {}
export class PaymentListResponse extends response('PaymentListResponse', {
  payments: records('a', () => PaymentPb),
  enableAt: number('b'),
}) {}

/**
 * Pushed without a request, and carries the command results along with the payment.
 */
export class PaymentUpdateMessage extends push('PaymentUpdateMessage', '/msg/payment/update', {
  payment: record('a', () => PaymentPb),
  results: record('b', () => CmdResultsPb),
}) {}

/**
 * Local price of one catalogue product. For example, 4.99 is sent as '4990000', which
 * `formatMoney` divides by 1,000,000.
 */
export class PaymentPricePb extends struct('PaymentPricePb', {
  cfgId: number('a'),
  productId: text('b'),
  currency: text('c'),
  /** In millionths of the currency unit, as a decimal string. */
  amountMicros: text('d'),
  tierId: text('e'),
}) {}

/**
 * `knownVersion` lets the server answer without repeating prices that the client already has.
 */
export class PaymentPricesRequest extends request('PaymentPricesRequest', '/api/payment/prices', {
  provider: number<PaymentProvider>('a'),
  territory: text('b'),
  knownVersion: text('c'),
}) {}
export class PaymentPricesResponse extends response('PaymentPricesResponse', {
  prices: records('a', () => PaymentPricePb),
  territory: text('b'),
  version: text('c'),
  syncedAt: number('d'),
  /** True if `knownVersion` is up to date. `prices` is then empty. */
  notModified: boolean('e'),
}) {}
