import { resolve } from '@/core/container';
import { PaymentProvider, PaymentStatus } from '@/proto-enums';
import type { PaymentCfg } from './catalogue';
import type { PaymentPb } from './messages';
import { PaymentConfig } from './payment-config';

export interface Payment {
  id: string;
  /** Order number for support requests. */
  paymentNo: string;
  status: PaymentStatus;
  /** The price that the player paid, in millionths of `currency`. Empty until the price is known. */
  amountMicros: string;
  currency: string;
  createdAt: number;
  updatedAt: number;
  cfg: PaymentCfg;
}

const SUPPORTED_PROVIDERS = [PaymentProvider.google, PaymentProvider.apple];

/** Null for unknown products and for providers that are no longer supported. */
export function toPayment(record: PaymentPb): Payment | null {
  const provider = SUPPORTED_PROVIDERS.find((each) => each === record.provider);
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
