/*
 * Gathers what screens need to show and sell a payment product: the totals of its gains, its
 * translated texts and the formatted price of a payment. The texts build on the totals, because
 * the name and description templates take the number of diamonds as an argument. Functions of the
 * neighbouring modules are passed on unchanged.
 */
import { type ReactNode } from 'react';
import { type Translator, toPlainText } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import type { PaymentStatus } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { type PaymentCfg, productName } from './catalogue';
import { formatMoney } from './money';
import { pay } from './pay';
import { getProvider, isDevPaymentEnvironment, supportsPayment } from './payment-platform';

type Gaining = Pick<PaymentCfg, 'gain'>;
/**
 * Commands without the requested amount count as 0, so an empty `gain` gives 0.
 */
const sum = ({ gain }: Gaining, amount: (cmd: Cmd) => number | null | undefined) =>
  gain.reduce((total, cmd) => total + (amount(cmd) ?? 0), 0);

const sumDiamond = (product: Gaining) => sum(product, ({ diamond }) => diamond);
const sumVipExp = (product: Gaining) => sum(product, ({ vipExp }) => vipExp);

export const PaymentHelper = {
  supportsPayment,
  isDevPaymentEnvironment,
  getProvider,
  productName,
  sumDiamond,
  sumVipExp,
  pay,

  status: (t: Translator, status: PaymentStatus) => t.enum.paymentStatus[status],

  getName(t: Translator, product: PaymentCfg): ReactNode {
    const diamonds = sumDiamond(product);
    const name = t.cfg.payment[product.id]?.name(product.provider, diamonds) ?? '';
    // Without diamonds there is no number to format, and a name that is a React node can't be
    // searched for one.
    if (diamonds <= 0 || typeof name !== 'string') return name;
    // Some translations contain the number of diamonds without thousands separators.
    return name.replace(String(diamonds), formatNumber(t, diamonds));
  },

  desc(t: Translator, product: PaymentCfg) {
    const desc = t.cfg.payment[product.id]?.desc;
    return desc ? toPlainText(desc(product.provider, sumDiamond(product), sumVipExp(product))) : '';
  },

  // Falls back to the reference amount in US dollars if the currency or the amount is empty or
  // invalid.
  formatPaidAmount: (
    t: Translator,
    product: PaymentCfg,
    currency?: string | null,
    amountMicros?: string | null,
  ) => formatMoney(currency, amountMicros) ?? toPlainText(t.tpl.usd(product.referenceAmount)),
};
