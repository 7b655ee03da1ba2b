import './auction/auction-store';
import { registerFeatureAttention } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { registerRichText } from '@/i18n-shared';
import { CmdSource, FeatureType, ShopType } from '@/proto-enums';
import { registerRewardDisplay } from '@/rules/results/reward-display';
import { registerPayments } from '@/rules/ui/payments';
import type { PaymentCfg } from './payment/catalogue';
import { PaymentConfig } from './payment/payment-config';
import { PaymentHelper } from './payment/payment-helper';
import { PaymentPriceService } from './payment/payment-price-service';
import { paymentStore } from './payment/payment-store';
import { PaidProductCard } from './payment/screens/paid-product-card';
import { openPaymentUpdatedDialog } from './payment/screens/payment-updated-dialog';
import { dailyShopStore } from './store/daily-shop-store';
import { goldShopStore } from './store/gold-shop-store';
import { registerShop } from './store/shop-registry';
import { ShopService } from './store/shop-service';
import { SummonService } from './summon/summon-service';
import { summonStore } from './summon/summon-store';
import { themedSummonStore } from './themed-summon/themed-summon-store';

registerFeatureAttention(FeatureType.store, () => goldShopStore.attention);
registerShop(ShopType.daily, {
  buy: (cfgId, count) => ShopService.buyDaily(cfgId, count),
  getCount: (cfgId) => dailyShopStore.getCount(cfgId),
  stores: [dailyShopStore],
});

registerFeatureAttention(FeatureType.summonHero, () => summonStore.attention);
registerFeatureAttention(FeatureType.summonHero, () => themedSummonStore.attention);
registerShop(ShopType.summon, { buy: (cfgId, count) => SummonService.buy(cfgId, count) });
// `SUMMON_SEER` isn't in this list: its shards appear in the normal reward dialog.
registerRewardDisplay(
  [
    CmdSource.SUMMON_BASIC,
    CmdSource.SUMMON_PREMIUM,
    CmdSource.SUMMON_SHARD,
    CmdSource.SUMMON_THEMED_HERO,
    CmdSource.SUMMON_THEMED_CLAIM,
  ],
  async (summary) => (await import('./summon/screens/summon-reveal')).openSummonReveal(summary),
);

registerPayments({
  displayCfg: (cfgId) => resolve(PaymentConfig).displayCfg(cfgId),
  pay: (product) => PaymentHelper.pay(product as PaymentCfg),
  get prices() {
    return resolve(PaymentPriceService);
  },
  ProductCard: PaidProductCard,
});
paymentStore.registerUpdateDialog(openPaymentUpdatedDialog);
registerRichText({
  productName(t, id) {
    const product = resolve(PaymentConfig).displayCfg(id);
    return product && PaymentHelper.getName(t, product);
  },
});
