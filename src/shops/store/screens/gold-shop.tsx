import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { playerStore } from '@/player/player-store';
import { VipShortcutButton } from '@/player/ui/vip-shortcut-button';
import { AssetList } from '@/rules/assets/asset-list';
import { StoreEntryCard } from '@/rules/ui/store-entry-card';
import { goldShopStore } from '../gold-shop-store';
import { ShopService } from '../shop-service';
import { GeneralShopConfig } from '../tables/general-shop';
import { type GoldOffer, GoldShopConfig, goldOfferGain } from '../tables/gold-shop';
import type { ShopView } from './shop-view';

export const GoldOfferCard = observer(function GoldOfferCard({ offer }: { offer: GoldOffer }) {
  const { id, cost, limit } = offer;
  const { goldShopReset } = resolve(GeneralShopConfig).cfg;
  return (
    <StoreEntryCard
      data-testid={`gold-offer-${id}`}
      assets={new AssetList([goldOfferGain(offer, playerStore), ...cost])}
      count={goldShopStore.getCount(id)}
      limit={limit}
      resetAt={cost.length ? 0 : (goldShopStore.resetAt ?? 0) + goldShopReset}
      onBuy={(count) => ShopService.buyCoin(id, count)}
    />
  );
});

const VipBonusBar = () => (
  <div className="flex items-center justify-center gap-3 px-3 text-sm">
    {useTranslation().t.ui.store.gold.vipBonusTips}
    <VipShortcutButton size="sm" />
  </div>
);

const GoldOffers = () => (
  <div className="grid grid-cols-3 gap-x-2 gap-y-7 pt-3 pb-5">
    {resolve(GoldShopConfig).cfgs.map((offer) => (
      <GoldOfferCard key={offer.id} offer={offer} />
    ))}
  </div>
);

export const GOLD_SHOP: ShopView = {
  stores: [goldShopStore],
  goods: <GoldOffers />,
  footer: <VipBonusBar />,
};
