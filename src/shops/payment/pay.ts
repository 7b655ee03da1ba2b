import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { isUnboundGuest } from '@/shell/account/identities';
import { identityStore } from '@/shell/account/identity-store';
import type { PaymentCfg } from './catalogue';
import { isDevPaymentEnvironment, supportsPayment } from './payment-platform';
import { PurchasePort } from './purchase-port';
import { openGuestLinkRequiredDialog, openWebPurchaseDialog } from './screens/pay-dialogs';

async function start(product: PaymentCfg) {
  try {
    await identityStore.syncData();
  } catch (error) {
    // The failure has been reported. Guests could lose what they buy, and it is not known whether this player
    // is one.
    return logger.warn('A purchase needs to know the account', error);
  }
  if (isUnboundGuest(identityStore.records)) openGuestLinkRequiredDialog();
  else if (isDevPaymentEnvironment() || !supportsPayment()) openWebPurchaseDialog();
  else await resolve(PurchasePort).purchase(product);
}

let current: Promise<void> | undefined;

/**
 * Starts a purchase, as far as this account and this device allow it. One at a time: nothing shows while the account
 * loads, so players tap again.
 */
export const pay = (product: PaymentCfg) =>
  (current ??= start(product).finally(() => {
    current = undefined;
  }));
