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
    // The error has already been reported. Don't continue: the player could be a guest, who can't buy.
    return logger.warn('A purchase was canceled because the account could not be loaded', error);
  }
  if (isUnboundGuest(identityStore.records)) openGuestLinkRequiredDialog();
  else if (isDevPaymentEnvironment() || !supportsPayment()) openWebPurchaseDialog();
  else await resolve(PurchasePort).purchase(product);
}

let current: Promise<void> | undefined;

/** Only one purchase runs at a time: at first, nothing is visible, so players tap again. */
export const pay = (product: PaymentCfg) =>
  (current ??= start(product).finally(() => {
    current = undefined;
  }));
