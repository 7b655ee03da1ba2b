/*
 * Contains the two dialogs that can appear instead of a purchase. One leads guests to the account
 * settings, the other tells players why they can't buy here or where to get the app. Both use the
 * same frame with a title and an optional footer, and are opened through the functions at the end.
 */
import type { ReactNode } from 'react';
import { EnvConfig } from '@/core/env-config';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { CenteredText } from '@/kit/centered-text';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { useDismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AppStoreLinks } from '@/shell/update/app-store-links';

const PurchaseDialog = ({ children, footer }: { children: ReactNode; footer?: ReactNode }) => (
  <Dialog>
    <DialogContent>
      <DialogHeader>
        <DialogTitle>{useTranslation().t.ui.store.purchase}</DialogTitle>
      </DialogHeader>
      <DialogDescription className="sr-only" />
      {children}
      {footer && <DialogFooter>{footer}</DialogFooter>}
    </DialogContent>
  </Dialog>
);

/** Guests must link an account before they buy anything. Otherwise, losing the device means losing the purchase. */
function GuestLinkRequiredDialog() {
  const { guestLinkRequired, guestLinkRequiredAction } = useTranslation().t.ui.payment;
  const { dismiss } = useDismiss();
  // Dismisses the dialog first, so that it doesn't stay open above the settings.
  function goToAccount() {
    dismiss();
    void navigateTo(ROUTES.TABS_SETTINGS, { tab: 'account' });
  }
  return (
    <PurchaseDialog
      footer={
        <Button variant="bounce" onClick={goToAccount}>
          {guestLinkRequiredAction}
        </Button>
      }
    >
      <CenteredText>{guestLinkRequired}</CenteredText>
    </PurchaseDialog>
  );
}

/**
 * The text and the links depend on the same flag and must match: the demo has its own text and no
 * links to the app stores.
 */
function PaymentUnavailableDialog() {
  const { demoTips, webDownloadTips } = useTranslation().t.ui.payment;
  return (
    <PurchaseDialog>
      <CenteredText>{EnvConfig.isWebDiamondPaymentDemo ? demoTips : webDownloadTips}</CenteredText>
      {!EnvConfig.isWebDiamondPaymentDemo && <AppStoreLinks />}
    </PurchaseDialog>
  );
}

/**
 * The hooks run in the opened component and not in these functions, so code outside of React can
 * call them too.
 */
export const openGuestLinkRequiredDialog = () => openDialog(() => <GuestLinkRequiredDialog />);
export const openWebPurchaseDialog = () => openDialog(() => <PaymentUnavailableDialog />);
