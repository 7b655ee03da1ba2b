/*
 * Shows the player's payments in a drawer, with separators between them or a message if there are
 * none. The list is wrapped in `WaitForStores`, so that the message doesn't appear just because
 * the payments are still loading.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { useTranslation } from '@/i18n-shared';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import { WaitForStores } from '@/page/content-placeholder';
import { paymentStore } from '../payment-store';
import { PaymentRecordRow } from './payment-record-row';

const STORES = [paymentStore];

const Orders = observer(function Orders() {
  const { ordersEmpty } = useTranslation().t.ui.payment;
  // Read here because `Orders` is an observer: a pushed payment then appears while the drawer is
  // open. The drawer itself wouldn't notice the change.
  const { payments } = paymentStore;
  if (!payments.length) return <EmptyState message={ordersEmpty} />;
  // The store keeps the newest payment first, so nothing is sorted here.
  return payments.map((payment, index) => (
    <Fragment key={payment.id}>
      {index > 0 && <Separator />}
      <PaymentRecordRow payment={payment} />
    </Fragment>
  ));
});

function PaymentOrdersDrawer() {
  const { orders } = useTranslation().t.ui.payment;
  return (
    <DrawerModal>
      <DrawerContent>
        <DrawerHeader>
          <DrawerTitle>{orders}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll>
          <WaitForStores stores={STORES}>
            <Orders />
          </WaitForStores>
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
}

export const openPaymentOrdersDialog = () => openDialog(() => <PaymentOrdersDrawer />);
