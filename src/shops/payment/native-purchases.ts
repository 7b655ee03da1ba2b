import { eventBus } from '@/core/event-bus';
import { currentTranslation } from '@/i18n-shared';
import type { PaymentCfg } from './catalogue';

/**
 * This default implementation can't sell. The Android and iOS apps replace it with `provide(NativePurchases, …)`. There,
 * `purchase` resolves when the player has finished or canceled. The server pushes the purchased assets.
 */
export class NativePurchases {
  /** Two-letter code of the country whose prices apply. Empty if unknown. */
  territory(): Promise<string> {
    return Promise.resolve('');
  }

  async purchase(_product: PaymentCfg): Promise<void> {
    await eventBus.emit('notifier', 'error', currentTranslation.t.ui.payment.initError);
  }
}
