import { identityStore } from '@/shell/account/identity-store';
import { isUnboundGuest } from '@/shell/account/identities';
import { resolve } from '@/core/container';
import type { PaymentCfg } from './catalogue';
import { openGuestLinkRequiredDialog, openWebPurchaseDialog } from './pay-dialogs';
import { isDevPaymentEnvironment, supportsPayment } from './payment-platform';
import { PurchasePort } from './purchase-port';

/** Starts a purchase, as far as this account and this device allow it. */
export async function pay(product: PaymentCfg) {
  await identityStore.syncData();
  if (isUnboundGuest(identityStore.records)) openGuestLinkRequiredDialog();
  else if (isDevPaymentEnvironment() || !supportsPayment()) openWebPurchaseDialog();
  else await resolve(PurchasePort).purchase(product);
}
