import { resolve } from '@/core/container';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { isUnboundGuest } from '@/shell/account/identities';
import { identityStore } from '@/shell/account/identity-store';
import type { PaymentCfg } from './catalogue';
import { NativePurchases } from './native-purchases';
import { isDevPaymentEnvironment, supportsPayment } from './payment-platform';
import { openGuestLinkRequiredDialog, openWebPurchaseDialog } from './screens/pay-dialogs';

/** The product that the player tapped last, and the page where this happened. */
let latest: { product: PaymentCfg; page: string };

async function start() {
  try {
    await identityStore.syncData();
  } catch (error) {
    // The error has already been reported. Don't continue: the player could be a guest, who can't buy.
    return logger.warn('A purchase was canceled because the account could not be loaded', error);
  }
  // If the game's stores failed to start, `syncData` returns without loading the account.
  if (!identityStore.loaded) return;
  // On a slow connection, the player might have tapped another product or left the page.
  const { product, page } = latest;
  if (!locationStore.isPath(page)) return;
  if (isUnboundGuest(identityStore.records)) openGuestLinkRequiredDialog();
  else if (isDevPaymentEnvironment() || !supportsPayment()) openWebPurchaseDialog();
  else await resolve(NativePurchases).purchase(product);
}

let current: Promise<void> | undefined;

/**
 * Runs only one purchase at a time. If the player taps several products before the purchase starts, only the last one
 * is bought.
 */
export function pay(product: PaymentCfg) {
  latest = { product, page: locationStore.pathname };
  return (current ??= start().finally(() => {
    current = undefined;
  }));
}
