import { eventBus } from '@/core/event-bus';
import { currentTranslation } from '@/i18n-shared';
import type { PaymentCfg } from './catalogue';

/** The store of the device. The native shell provides one that sells: `provide(PurchasePort, ...)`. */
export class PurchasePort {
  /** The two letters of the country whose prices the player pays; empty when it is unknown. */
  territory(): Promise<string> {
    return Promise.resolve('');
  }

  /** Leads the player through the purchase. What was bought comes from the server. */
  async purchase(_product: PaymentCfg): Promise<void> {
    await eventBus.emit('notifier', 'error', currentTranslation.t.ui.payment.initError);
  }
}
