/*
 * Connects the payment shop to shared code: the payment rules receive its products, purchase
 * function, prices and card, and rich texts can contain product names.
 */
import { provideRichText } from '@/i18n-shared';
import { registerPayments } from '@/rules/ui/payments';
import { resolve } from '@/core/container';
import type { PaymentCfg } from './catalogue';
import { PaidProductCard } from './paid-product-card';
import { PaymentConfig } from './payment-config';
import { PaymentHelper } from './payment-helper';
import { PaymentPriceService } from './payment-price-service';

registerPayments({
  displayCfg: (cfgId) => resolve(PaymentConfig).displayCfg(cfgId),
  pay: (product) => PaymentHelper.pay(product as PaymentCfg),
  // A getter, so that the service is resolved when it is read and not while this module loads.
  get prices() {
    return resolve(PaymentPriceService);
  },
  ProductCard: PaidProductCard,
});

provideRichText({
  productName(t, id) {
    const product = resolve(PaymentConfig).displayCfg(id);
    return product && PaymentHelper.getName(t, product);
  },
});
