/*
 * Keeps each player's payment orders and pays out their goods. `updateOrder` creates or changes an
 * order, applies the product's gain when the order becomes completed, and pushes the new state to
 * the client. The list request returns the same stored orders.
 */
import { resolve } from '@/core/container';
import { CmdSource, PaymentProvider, PaymentStatus } from '@/proto-enums';
import {
  PaymentListRequest,
  PaymentListResponse,
  PaymentPb,
  PaymentPricesRequest,
  PaymentPricesResponse,
  PaymentUpdateMessage,
} from '@/shops/payment/messages';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { apply } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { type Player, definePlayerData, world } from '../../world/world';

const { approved, completed } = PaymentStatus;
const MICROS = 1_000_000;

/**
 * Products come from the Google table, whatever provider the order names.
 */
const productOf = (cfgId: number) => resolve(PaymentConfig).getConfig(PaymentProvider.google).cfg(cfgId);

/**
 * The price is copied into the order, so later orders don't depend on it. Rounding removes
 * floating-point remainders before the amount becomes a string.
 */
function newOrder(cfgId: number, provider = PaymentProvider.google) {
  const id = world().nextId();
  const { currency, referenceAmount } = productOf(cfgId);
  return {
    id,
    paymentNo: `QV-${id.slice(-8)}`,
    provider,
    cfgId,
    status: approved,
    createdAt: Date.now(),
    updatedAt: Date.now(),
    currency,
    amountMicros: String(Math.round(referenceAmount * MICROS)),
  };
}

const orders = definePlayerData('payments', () => [] as ReturnType<typeof newOrder>[]);

interface OrderUpdate {
  /** Undefined for a new order. */
  id?: string;
  /** The id of the product. Only needed for a new order. */
  cfgId?: number;
  /**
   * Only used for a new order, where it defaults to Google.
   */
  provider?: PaymentProvider;
  /**
   * Defaults to approved, also for an existing order.
   */
  status?: PaymentStatus;
}

/** Simulates a message from the app store. */
export function updateOrder(player: Player, { id, cfgId, provider, status = approved }: OrderUpdate) {
  // An undefined or unknown id finds nothing, so a new order with its own id is made.
  const existing = orders(player).find((order) => order.id === id);
  const order = existing ?? newOrder(Number(cfgId), provider);
  if (!existing) orders(player).push(order);
  // Has to be read before the status is overwritten. Afterwards the order would always look
  // completed already, and nothing would be paid out.
  const isPaidNow = status === completed && order.status !== completed;
  Object.assign(order, { status, updatedAt: Date.now() });
  const results = isPaidNow
    ? apply(player, CmdSource.PAYMENT_COMPLETED, productOf(order.cfgId).gain)
    : undefined;
  push(player, PaymentUpdateMessage.create({ payment: PaymentPb.create(order), results }));
  return order;
}

route(PaymentListRequest, (player) =>
  PaymentListResponse.create({ payments: orders(player).map((order) => PaymentPb.create(order)) }),
);

/** Sends no prices, so the client shows its own in US dollars. */
route(PaymentPricesRequest, (_, { territory, knownVersion }) =>
  PaymentPricesResponse.create({ prices: [], territory, version: knownVersion ?? '1', syncedAt: Date.now() }),
);
