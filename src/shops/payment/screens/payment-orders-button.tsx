/*
 * Shows a button with a translated label that opens the list of the player's payments.
 */
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { openPaymentOrdersDialog } from './payment-orders-drawer';

export const PaymentOrdersButton = () => (
  <Button variant="outline" className="self-center" onClick={openPaymentOrdersDialog}>
    {useTranslation().t.ui.payment.orders}
  </Button>
);
