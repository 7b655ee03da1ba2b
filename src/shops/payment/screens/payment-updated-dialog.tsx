import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ConnectionManager } from '@/net/connection-manager';
import { useSyncStores } from '@/page/use-sync-stores';
import { PaymentStatus } from '@/proto-enums';
import { ResultSummary } from '@/rules/results/result-summary';
import { GainGrid } from '@/rules/ui/gain-grid';
import type { Payment } from '../payment';
import { paymentStore } from '../payment-store';
import { PaymentRecordRow } from './payment-record-row';

const STORES = [paymentStore];

interface PaymentUpdatedDialogProps {
  /** The payment that has changed. The dialog also shows later changes of this payment. */
  payment: Payment;
  results?: CmdResultsPb | null;
}

const PaymentUpdatedDialog = observer(function PaymentUpdatedDialog({
  payment: pushed,
  results,
}: PaymentUpdatedDialogProps) {
  const { t } = useTranslation();
  const payment = paymentStore.payments.find(({ id }) => id === pushed.id) ?? pushed;
  const { connected } = resolve(ConnectionManager);
  const [wasDisconnected, setWasDisconnected] = useState(false);
  if (!connected && !wasDisconnected) setWasDisconnected(true);
  // An approved payment isn't final yet. The push of its final status can be lost with the connection, so reload the
  // payments after a reconnect, but not before.
  const needsReload = wasDisconnected && payment.status === PaymentStatus.approved;
  useSyncStores(STORES, !needsReload);
  const { gain } = new ResultSummary(results);
  return (
    <Dialog>
      <DialogContent data-testid="payment-updated">
        <DialogHeader>
          <DialogTitle>{t.ui.payment.updatedTitle}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <PaymentRecordRow payment={payment} />
        {gain.length > 0 && <GainGrid gain={gain} />}
      </DialogContent>
    </Dialog>
  );
});

export const openPaymentUpdatedDialog = (payment: Payment, results?: CmdResultsPb | null) =>
  openDialog(() => <PaymentUpdatedDialog payment={payment} results={results} />);
