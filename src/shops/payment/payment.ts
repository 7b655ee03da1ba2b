import { resolve } from '@/core/container';
import { PaymentProvider, PaymentStatus } from '@/proto-enums';
import type { PaymentCfg } from './catalogue';
import type { PaymentPb } from './messages';
import { PaymentConfig } from './payment-config';

/** An order, from the moment it is placed. */
export interface Payment {
  id: string;
  /** What the player can name to the support. */
  paymentNo: string;
  status: PaymentStatus;
  /** With `amountMicros` what was paid; empty while that is not known. */
  currency: string;
  amountMicros: string;
  createdAt: number;
  updatedAt: number;
  cfg: PaymentCfg;
}

const SELLING = [PaymentProvider.google, PaymentProvider.apple];

/** Null for products that are unknown here, and for orders of a store that no longer sells. */
export function toPayment(record: PaymentPb): Payment | null {
  const provider = SELLING.find((each) => each === record.provider);
  const cfg = provider && record.cfgId ? resolve(PaymentConfig).cfg(record.cfgId, provider) : null;
  return (
    cfg && {
      id: record.id ?? '',
      paymentNo: record.paymentNo ?? '',
      status: record.status ?? PaymentStatus.approved,
      currency: record.currency ?? '',
      amountMicros: record.amountMicros ?? '',
      createdAt: record.createdAt ?? 0,
      updatedAt: record.updatedAt ?? 0,
      cfg,
    }
  );
}
