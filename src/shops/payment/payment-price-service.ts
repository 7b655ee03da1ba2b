/*
 * Requests the prices for the country that the device's store reports and formats them for
 * screens. `ensureLoaded` starts a load or joins the running one, and the results go through `put`
 * into observable fields that `formatPrice` reads. The cached prices, their version and their
 * territory belong together, because the next request tells the server which version is known.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sendRequest } from '@/core/requests';
import { type PaymentPricePb, PaymentPricesRequest, PaymentPricesResponse } from './messages';
import { formatMoney } from './money';
import { NativePurchases } from './native-purchases';
import { getProvider, isDevPaymentEnvironment, supportsPayment } from './payment-platform';

type Prices = ReadonlyMap<number, PaymentPricePb>;
interface Priced {
  id: number;
}

/** Loads the prices in the player's currency. Without them, screens show US dollars. */
export class PaymentPriceService {
  prices: Prices = new Map();
  version = '0';
  territory = '';
  loading = false;
  /** True if there are no local prices on this platform or in this country. */
  fallbackMode = false;
  private pending?: Promise<void>;

  constructor() {
    makeFieldsObservable(this, 'prices', 'version', 'territory', 'loading', 'fallbackMode');
  }

  /**
   * Calls during a load share its promise. A failure is logged instead of passed on, and clearing
   * `pending` lets the next call try again.
   */
  ensureLoaded = () =>
    (this.pending ??= this.doEnsureLoaded()
      .catch((error: unknown) => logger.warn('The local prices could not be loaded', error))
      .finally(() => {
        this.pending = undefined;
        this.put({ loading: false });
      }));

  private async doEnsureLoaded() {
    const sells = supportsPayment() && !isDevPaymentEnvironment();
    this.put({ loading: sells, fallbackMode: !sells });
    const territory = sells && (await resolve(NativePurchases).territory());
    // The territory is empty when the country is unknown. Then nothing is requested.
    if (!territory) return;
    // The version is only sent for the same country. After a change from JP to DE it is left out,
    // because it describes the prices for JP.
    const response = await sendRequest(
      PaymentPricesRequest.create({
        provider: getProvider(),
        territory,
        knownVersion: territory === this.territory ? this.version : undefined,
      }),
      PaymentPricesResponse,
      { errorHandler: null, allowEmpty: false },
    );
    // If the request fails, keep the old prices with their version and territory.
    if (!response) return;
    if (response.notModified) return this.put({ territory });
    const prices = new Map(response.prices?.map((price) => [price.cfgId!, price]));
    // An empty list is a valid answer: it replaces the old prices and turns on the fallback.
    this.put({ territory, version: response.version ?? '0', prices, fallbackMode: !prices.size });
  }

  private put(fields: Partial<PaymentPriceService>) {
    // A single action, so that observers don't see new prices with an old version or territory.
    runInAction(() => Object.assign(this, fields));
  }

  getPrice = ({ id }: Priced) => this.prices.get(id);

  formatPrice = (product: Priced) => {
    const price = this.getPrice(product);
    return this.loading || this.fallbackMode || !supportsPayment()
      ? null
      : formatMoney(price?.currency, price?.amountMicros);
  };
}
