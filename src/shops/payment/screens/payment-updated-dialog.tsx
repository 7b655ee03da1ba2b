import type { CmdResultsPb } from '@/alias/cmd-results';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ResultSummary } from '@/rules/results/result-summary';
import { GainGrid } from '@/rules/ui/gain-grid';
import type { Payment } from '../payment';
import { PaymentRecordRow } from './payment-record-row';

interface PaymentUpdatedDialogProps {
  payment: Payment;
  results?: CmdResultsPb | null;
}

function PaymentUpdatedDialog({ payment, results }: PaymentUpdatedDialogProps) {
  const { t } = useTranslation();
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
}

/** Tells what has become of an order and what it has brought. */
export const openPaymentUpdatedDialog = (payment: Payment, results?: CmdResultsPb | null) =>
  openDialog(() => <PaymentUpdatedDialog payment={payment} results={results} />);
