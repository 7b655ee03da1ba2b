import type { PaymentProvider } from '@/proto-enums';
import { type Cmd, cmdDiamond, cmdMarkPaid, cmdVipExp } from '@/rules/commands';

/** `store` is a pack of diamonds. */
export enum PaymentProductType {
  store,
  monthlyPass,
  beginnerSummon,
  dailyValuePack,
  levelingFund,
  battlePass,
}
const { store, monthlyPass, beginnerSummon, dailyValuePack, levelingFund, battlePass } = PaymentProductType;

type Row = readonly [type: PaymentProductType, dollars: number, bonusDiamonds?: number];

/** The id of a diamond pack is 100000 plus its price in cents. */
const paymentCatalogue: Readonly<Record<number, Row>> = {
  100099: [store, 0.99],
  100199: [store, 1.99, 10],
  100299: [store, 2.99, 30],
  100499: [store, 4.99, 60],
  100999: [store, 9.99, 150],
  101999: [store, 19.99, 360],
  102999: [store, 29.99, 660],
  104999: [store, 49.99, 1300],
  109999: [store, 99.99, 3000],
  200101: [monthlyPass, 4.99],
  200102: [monthlyPass, 19.99],
  200201: [beginnerSummon, 2.99],
  200301: [dailyValuePack, 1.99],
  200302: [dailyValuePack, 3.99],
  200303: [dailyValuePack, 5.99],
  200401: [levelingFund, 19.99],
  200402: [battlePass, 29.99],
};

export const paymentIds = Object.keys(paymentCatalogue).map(Number);

export interface PaymentCfg {
  id: number;
  /** The product's id in the App Store and on Google Play. */
  productId: string;
  cfgType: PaymentProductType;
  /** Price in `currency`. Shown if there is no local price. */
  referenceAmount: number;
  currency: string;
  gain: readonly Cmd[];
  provider: PaymentProvider;
}

export const productName = (id: number) => `quarnveil_${id}`;

/**
 * Each dollar gives 100 diamonds and 1 VIP experience. Purchases other than diamond packs are recorded, because they
 * unlock rewards.
 */
function gainsOf(id: number, [type, price, bonus]: Row): Cmd[] {
  const dollars = Math.round(price);
  return [
    cmdDiamond(100 * dollars),
    ...(bonus ? [cmdDiamond(bonus)] : []),
    cmdVipExp(dollars),
    ...(type === store ? [] : [cmdMarkPaid(id)]),
  ];
}

export function toPaymentConfig(id: number, provider: PaymentProvider): PaymentCfg {
  const row = paymentCatalogue[id]!;
  const [cfgType, referenceAmount] = row;
  return {
    id,
    productId: productName(id),
    cfgType,
    referenceAmount,
    currency: 'USD',
    gain: gainsOf(id, row),
    provider,
  };
}
