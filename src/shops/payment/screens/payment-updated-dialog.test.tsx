// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ConnectionStatus } from '@/core/event-bus';
import { setStoresReady } from '@/core/store-tiers';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { PaymentProvider, PaymentStatus } from '@/proto-enums';
import { PaymentPb } from '../messages';
import { toPayment } from '../payment';
import { paymentStore } from '../payment-store';
import { openPaymentUpdatedDialog } from './payment-updated-dialog';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

test('an unfinished payment is only loaded again after a reconnect', async () => {
  const load = vi.spyOn(paymentStore, 'syncData').mockResolvedValue();
  const connection = provide(ConnectionManager, new ConnectionManager());
  const setStatus = (status: ConnectionStatus) =>
    settle(() => runInAction(() => (connection.status = status)));
  await setStatus(ConnectionStatus.connected);
  setStoresReady(true);
  await mount(<DialogContainer />);
  const record = {
    id: '1',
    provider: PaymentProvider.google,
    cfgId: 100_999,
    status: PaymentStatus.approved,
  };
  await settle(() => openPaymentUpdatedDialog(toPayment(PaymentPb.create(record))!));
  expect(load).not.toHaveBeenCalled();
  await setStatus(ConnectionStatus.disconnected);
  await setStatus(ConnectionStatus.connected);
  expect(load).toHaveBeenCalled();
});
