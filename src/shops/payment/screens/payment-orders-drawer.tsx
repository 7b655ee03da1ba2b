import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { useTranslation } from '@/i18n-shared';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import { useSyncStores } from '@/page/use-sync-stores';
import { paymentStore } from '../payment-store';
import { PaymentRecordRow } from './payment-record-row';

const STORES = [paymentStore];

const PaymentOrdersDrawer = observer(function PaymentOrdersDrawer() {
  const { orders, ordersEmpty } = useTranslation().t.ui.payment;
  useSyncStores(STORES);
  const { payments, loading, synced } = paymentStore;
  return (
    <DrawerModal>
      <DrawerContent>
        <DrawerHeader>
          <DrawerTitle>{orders}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll className="relative">
          {payments.map((payment, index) => (
            <Fragment key={payment.id}>
              {index > 0 && <Separator />}
              <PaymentRecordRow payment={payment} />
            </Fragment>
          ))}
          {!payments.length && synced && <EmptyState message={ordersEmpty} />}
          <LoadingOverlay loading={loading && !payments.length} />
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/** Everything that the player has ordered. */
export const openPaymentOrdersDialog = () => openDialog(() => <PaymentOrdersDrawer />);
