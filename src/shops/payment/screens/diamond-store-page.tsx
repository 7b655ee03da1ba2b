import { useTranslation } from '@/i18n-shared';
import { SectionEntry } from '@/kit/section-entry';
import { AssetType, FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { FeatureGate } from '@/rules/features/feature-gate';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { PriceButton } from '@/rules/ui/price-button';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { splitBonusDesc } from '../bonus-desc';
import type { PaymentCfg } from '../catalogue';
import { PaymentConfig } from '../payment-config';
import { PaymentHelper } from '../payment-helper';
import { PaymentOrdersButton } from './payment-orders-button';

/** How much more a larger pack holds. */
function BonusDescBadge({ desc }: { desc: string }) {
  const { label, percent, rest } = splitBonusDesc(desc);
  return (
    <span className="flex items-baseline gap-1 text-xs text-amber-300">
      {label}
      {percent && <b className="glow-shadow-legendary text-lg leading-none text-amber-200">{percent}</b>}
      {rest}
    </span>
  );
}

function DiamondPackCard({ cfg }: { cfg: PaymentCfg }) {
  const { t } = useTranslation();
  const desc = PaymentHelper.desc(t, cfg);
  return (
    <SectionEntry
      data-testid={`diamond-pack-${cfg.id}`}
      title={PaymentHelper.getName(t, cfg)}
      subtitle={desc && <BonusDescBadge desc={desc} />}
      footer={<PriceButton cfg={cfg} />}
    >
      <AssetCellList assets={new AssetList(cfg.gain).gain} className="grid grid-cols-5 gap-1" />
    </SectionEntry>
  );
}

const DIAMONDS = [AssetType.diamond];

/** Diamonds for money. */
export function DiamondStorePage() {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.diamondStore)}
        end={<ResourceBar assets={DIAMONDS} />}
        hasResourceBarEnd
      />
      <PageContent columnClassName="flex flex-col gap-2">
        {resolve(PaymentConfig).diamondPacks.map((cfg) => (
          <DiamondPackCard key={cfg.id} cfg={cfg} />
        ))}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <PaymentOrdersButton />
      </PageFooter>
    </PageContainer>
  );
}
