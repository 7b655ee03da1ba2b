import { runInAction } from 'mobx';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { Cooldown } from '@/core/cooldown';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { isDefined } from '@/core/lists';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import { PaymentListRequest, PaymentListResponse, PaymentUpdateMessage } from './messages';
import { type Payment, toPayment } from './payment';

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
    const { payments, enableAt } = await this.sendRequest(PaymentListRequest.create({}), PaymentListResponse);
    if (enableAt) this.cooldown.start(enableAt);
    this.setPayments((payments ?? []).map(toPayment).filter(isDefined));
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
    // If the list is loading, the response might not contain this payment: load the list again.
    if (this.loading) this.reload();
    this.setPayments([payment, ...this.payments.filter(({ id }) => id !== payment.id)]);
    await this.showUpdate?.(payment, results);
  }
}

export const paymentStore = registerStore('paymentStore', new PaymentStore());
