import { runInAction } from 'mobx';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { Cooldown } from '@/core/cooldown';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { isDefined } from '@/core/lists';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import { PaymentStatus } from '@/proto-enums';
import { PaymentListRequest, PaymentListResponse, PaymentUpdateMessage } from './messages';
import { type Payment, toPayment } from './payment';

/** Adds `newer` to `older`. Replaces payments with the same id. */
const merge = (newer: readonly Payment[], older: readonly Payment[]) => [
  ...newer,
  ...older.filter(({ id }) => !newer.some((payment) => payment.id === id)),
];

type ShowUpdate = (payment: Payment, results?: CmdResultsPb | null) => unknown;

/** The player's payments. The server pushes each change. */
export class PaymentStore extends FeatureModule {
  /** Newest first. */
  payments: readonly Payment[] = [];
  private readonly cooldown = new Cooldown();
  private showUpdate?: ShowUpdate;

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'payments');
  }

  registerUpdateDialog(showUpdate: ShowUpdate) {
    this.showUpdate = showUpdate;
  }

  protected override onInitialize() {
    return [listenPush(PaymentUpdateMessage, (message) => this.receive(message), 'PaymentStore')];
  }

  protected override async onFetchData() {
    const known = new Set(this.payments);
    const { payments, enableAt } = await this.sendRequest(PaymentListRequest.create({}), PaymentListResponse);
    if (enableAt) this.cooldown.start(enableAt);
    // The response can be older than pushes that arrived in the meantime. Don't load the list again: the server might
    // check unfinished payments for each request and push them.
    const pushed = this.payments.filter((payment) => !known.has(payment));
    this.setPayments(merge(pushed, (payments ?? []).map(toPayment).filter(isDefined)));
  }

  protected override onDispose() {
    this.cooldown.start();
    this.payments = [];
  }

  /** Seconds until the server allows another request for the list. */
  get disable() {
    return this.cooldown.seconds;
  }

  private setPayments(payments: readonly Payment[]) {
    runInAction(() => (this.payments = payments.toSorted((a, b) => b.createdAt - a.createdAt)));
  }

  /** Adds the purchased assets before the player is notified. */
  private async receive({ payment: record, results }: PaymentUpdateMessage) {
    if (results) await eventBus.emit('cmds', results, 'none');
    const payment = record && toPayment(record);
    if (!payment) return;
    const known = this.payments.find(({ id }) => id === payment.id);
    this.setPayments(merge([payment], this.payments));
    // The server might push an unfinished payment again for each request of the list, for example after each reconnect.
    if (!results && payment.status === PaymentStatus.approved && known?.status === payment.status) return;
    await this.showUpdate?.(payment, results);
  }
}

export const paymentStore = registerStore('paymentStore', new PaymentStore());
