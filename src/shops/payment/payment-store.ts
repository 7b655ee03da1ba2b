import { runInAction } from 'mobx';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { Cooldown } from '@/core/cooldown';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { isDefined } from '@/core/lists';
import { observed } from '@/core/observed';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import { PaymentListRequest, PaymentListResponse, PaymentUpdateMessage } from './messages';
import { type Payment, toPayment } from './payment';

type ShowUpdate = (payment: Payment, results?: CmdResultsPb | null) => unknown;

/** The player's orders. Their news come by themselves; the list is loaded when a screen asks for it. */
export class PaymentStore extends FeatureModule {
  /** The newest first. */
  payments: readonly Payment[] = [];
  private readonly cooldown = new Cooldown();
  private showUpdate?: ShowUpdate;

  constructor() {
    super({ eager: false });
    observed(this, 'payments');
  }

  /** The screens enter here how the player is told of an order's news. */
  registerShow(showUpdate: ShowUpdate) {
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

  /** Seconds until the moment that the server has named with the list. */
  get disable() {
    return this.cooldown.seconds;
  }

  private setPayments(payments: readonly Payment[]) {
    runInAction(() => (this.payments = payments.toSorted((a, b) => b.createdAt - a.createdAt)));
  }

  /** What was bought is in the player's hands before anything tells of it. */
  private async receive({ payment: record, results }: PaymentUpdateMessage) {
    if (results) await eventBus.emit('cmds', results, 'none');
    const payment = record && toPayment(record);
    if (!payment) return;
    // A list that is on its way may tell of the time before.
    if (this.loading) this.reload();
    this.setPayments([payment, ...this.payments.filter(({ id }) => id !== payment.id)]);
    await this.showUpdate?.(payment, results);
  }
}

export const paymentStore = registerStore('paymentStore', new PaymentStore());
