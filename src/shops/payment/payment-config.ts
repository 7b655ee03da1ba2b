/*
 * Provides the payment catalogue for each provider. `PaymentConfig` creates a provider's table on
 * first use and keeps it. `cfg` and `cfgs` use the device's provider by default, while the display
 * methods also work where buying isn't supported.
 */
import { ConfigTable } from '@/core/config-table';
import { PaymentProvider } from '@/proto-enums';
import { type PaymentCfg, PaymentProductType, paymentIds, toPaymentConfig } from './catalogue';
import { getProvider, supportsPayment } from './payment-platform';

class ProductTable extends ConfigTable<number, PaymentCfg> {
  constructor(private readonly provider: PaymentProvider) {
    super();
  }

  protected createKeys() {
    // Copied, so that the shared `paymentIds` array isn't handed out.
    return [...paymentIds];
  }

  protected createConfig(id: number) {
    return toPaymentConfig(id, this.provider);
  }
}

/**
 * Without payment support, the Google table stands in, so that there are still products to show.
 */
const displayProvider = () => (supportsPayment() ? getProvider() : PaymentProvider.google);

export class PaymentConfig {
  private readonly tables = new Map<PaymentProvider, ProductTable>();

  getConfig(provider: PaymentProvider): ProductTable {
    // PayPal is still a member of the enum, so the next check alone wouldn't reject it.
    if (provider === PaymentProvider.paypal) throw new Error('PayPal payment is no longer supported');
    if (!(provider in PaymentProvider)) throw new Error(`Unsupported payment provider: ${provider}`);
    const table = this.tables.get(provider) ?? new ProductTable(provider);
    this.tables.set(provider, table);
    return table;
  }

  cfgs(provider = getProvider()) {
    return this.getConfig(provider).cfgs;
  }

  cfg(id: number, provider = getProvider()) {
    return this.getConfig(provider).tryCfg(id);
  }

  /** Null if this device can't buy the product. */
  tryCfg(id: number) {
    return supportsPayment() ? this.cfg(id) : null;
  }

  /** Like `tryCfg`, but also works in browsers, which show the products without selling them. */
  displayCfg(id: number) {
    return this.cfg(id, displayProvider());
  }

  get diamondPacks() {
    return this.cfgs(displayProvider()).filter(({ cfgType }) => cfgType === PaymentProductType.store);
  }
}
