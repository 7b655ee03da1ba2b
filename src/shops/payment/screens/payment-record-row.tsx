import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { PaymentStatus } from '@/proto-enums';
import { metClass } from '@/rules/ui/met-class';
import type { Payment } from '../payment';
import { PaymentHelper } from '../payment-helper';

const { approved, completed } = PaymentStatus;

export function PaymentRecordRow({ payment }: { payment: Payment }) {
  const { t } = useTranslation();
  const { cfg, status, paymentNo, currency, amountMicros, updatedAt } = payment;
  return (
    <div data-testid="payment-record" className="flex flex-col gap-1 py-3 text-sm">
      <div className="flex items-baseline justify-between gap-3 text-base">
        <b className="min-w-0">{PaymentHelper.getName(t, cfg)}</b>
        <bdi dir="ltr" className="shrink-0 text-amber-300 tabular-nums">
          {PaymentHelper.formatPaidAmount(t, cfg, currency, amountMicros)}
        </bdi>
      </div>
      <span className={status === approved ? undefined : metClass(status === completed)}>
        {PaymentHelper.status(t, status)}
      </span>
      <div className="flex flex-wrap justify-between gap-x-3 text-xs text-muted-foreground">
        <span className="min-w-0 wrap-anywhere">
          {t.ui.payment.order} <bdi className="select-text">{paymentNo}</bdi>
        </span>
        <time dateTime={new Date(updatedAt).toISOString()}>{TimeFormat.formatDatetime(updatedAt)}</time>
      </div>
    </div>
  );
}
