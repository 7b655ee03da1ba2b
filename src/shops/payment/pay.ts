import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { isUnboundGuest } from '@/shell/account/identities';
import { identityStore } from '@/shell/account/identity-store';
import type { PaymentCfg } from './catalogue';
import { NativePurchases } from './native-purchases';
import { isDevPaymentEnvironment, supportsPayment } from './payment-platform';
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
  else await resolve(NativePurchases).purchase(product);
}

let current: Promise<void> | undefined;

/** Runs only one purchase at a time. The payment window opens with a delay, so players might tap twice. */
export const pay = (product: PaymentCfg) =>
  (current ??= start(product).finally(() => {
    current = undefined;
  }));
