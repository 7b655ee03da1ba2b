/*
 * Shows the dungeon's shop: a grid of offers, diamonds and gold in the header, and a button for
 * using coins in the footer. A purchase goes through `SolitaryService.buy`, whose response
 * replaces the item in `solitaryStore`. Coins go through the supply dialog, and the items in that
 * response are merged into the same list. Either way the grid redraws from `solitaryStore.offers`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { StoreEntryCard } from '@/rules/ui/store-entry-card';
import { SupplyButton } from '../../supply-button';
import { SolitaryService } from '../solitary-service';
import { solitaryStore } from '../solitary-store';
import { openSolitarySupplyDialog } from './supply-dialog';

const STORES = [solitaryStore];
const HEADER_ASSETS = [AssetType.diamond, AssetType.gold];

/**
 * The store sorts offers by purchases left, so buying can move a card. An item with limit 5 and
 * count 1 has 4 left; after buying 3 more it has 1 left and falls behind an item with 2. The
 * config id as key makes React move the card with its item.
 */
const Offers = observer(function Offers() {
  return (
    <div className="grid grid-cols-3 gap-x-2 gap-y-8 pt-3">
      {solitaryStore.offers.map(({ cfg, limit, count }) => (
        <StoreEntryCard
          key={cfg.id}
          assets={new AssetList([...cfg.gain, ...cfg.cost])}
          limit={limit}
          count={count}
          discount={cfg.discount}
          onBuy={(units) => SolitaryService.buy(cfg.id, units)}
        />
      ))}
    </div>
  );
});

/** In this shop, solitary coins don't buy items. Spending a coin raises the purchase limit of a random item. */
export const SolitaryShopPage = observer(function SolitaryShopPage() {
  const { t } = useTranslation();
  // Uses the same key as the shop link on the dungeon page, so a visit affects the attention mark
  // there. It runs on mount and stands above the feature check, because a hook must not follow a
  // conditional return.
  useEffect(() => attentionService.ignore(attentionKeys.solitaryStore), []);
  if (!FeatureGate.isEnabled(FeatureType.solitary)) return renderFeatureLockedPage(t, FeatureType.solitary);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.solitary)}
        end={<ResourceBar assets={HEADER_ASSETS} />}
        hasResourceBarEnd
      />
      <PageContent>
        <Offers />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <div className="flex items-center justify-center gap-3 px-3 text-sm">
          {t.ui.solitary.shopTip}
          <SupplyButton
            type={AssetType.solitaryCoin}
            onClick={() => openSolitarySupplyDialog(AssetType.solitaryCoin)}
          />
        </div>
      </PageFooter>
    </PageContainer>
  );
});
