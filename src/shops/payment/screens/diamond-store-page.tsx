/*
 * Shows the shop page with a card for each diamond pack, the player's diamonds in the header and
 * the button for past orders in the footer. The packs come from `PaymentConfig`, and the page
 * passes each one to a card together with its position. The card gets its texts from
 * `PaymentHelper`, moves a bonus text into a ribbon and leaves the price to `PriceButton`.
 */
import { useId } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { Icon } from '@/kit/icon';
import { Section, SectionBody, SectionContent, SectionFooter } from '@/kit/section';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { FeatureGate } from '@/rules/features/feature-gate';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { PriceButton } from '@/rules/ui/price-button';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { splitBonusDesc } from '../bonus-desc';
import type { PaymentCfg } from '../catalogue';
import { PaymentConfig } from '../payment-config';
import { PaymentHelper } from '../payment-helper';
import { PaymentOrdersButton } from './payment-orders-button';
import './diamond-store.css';

/**
 * For a text without a percentage, only the label is visible.
 */
function BonusRibbon({ desc }: { desc: string }) {
  const { label, percent, rest } = splitBonusDesc(desc);
  return (
    <span className="diamond-ribbon">
      {label}
      {percent && <b className="text-base leading-none text-amber-200">{percent}</b>}
      {rest}
    </span>
  );
}

/** Shows a name such as "1,150 Diamonds" with the number larger and on its own line. */
function PackName({ cfg }: { cfg: PaymentCfg }) {
  const { t } = useTranslation();
  const name = PaymentHelper.getName(t, cfg);
  const amount = formatNumber(t, PaymentHelper.sumDiamond(cfg));
  // `getName` formats the number in the same way, so it can be found in the name. A React node or
  // a name without the number is shown unchanged.
  if (typeof name !== 'string' || !name.includes(amount)) return name;
  // "1,150 Diamonds" gives an empty `before` and " Diamonds" as `after`, which goes below the
  // number. If there is text before the number, `after` stays in its block. The name must contain
  // the number only once, because further parts would be lost.
  const [before, after] = name.split(amount);
  // In Korean, a unit follows the number: "개" in "다이아몬드 1,150개". Keep the unit on the same line as the number.
  return (
    <>
      {before}
      <span className="block">
        <b className="text-2xl/6">{amount}</b>
        {before && after}
      </span>
      {!before && after}
    </>
  );
}

/** `rank` selects the picture: 1 is the smallest pack. */
function DiamondPackCard({ cfg, rank }: { cfg: PaymentCfg; rank: number }) {
  const { t } = useTranslation();
  // Links the group to its heading, so that screen readers announce the card with the name of the
  // pack.
  const nameId = useId();
  const desc = PaymentHelper.desc(t, cfg);
  return (
    <Section data-testid={`diamond-pack-${cfg.id}`} className="diamond-pack">
      <SectionBody role="group" aria-labelledby={nameId} className="h-full">
        {desc && <BonusRibbon desc={desc} />}
        <SectionContent className="flex flex-col items-center gap-1.5 px-2 pt-5 low:gap-1 low:pt-2">
          <Icon icon={`pile-${rank}`} className="max-w-33 low:max-w-24" />
          <h2 id={nameId} className="text-center font-display text-sm text-parchment text-outline">
            <PackName cfg={cfg} />
          </h2>
          <AssetCellList
            assets={new AssetList(cfg.gain).gain}
            name={false}
            iconClass="w-[30%]"
            className="mt-auto w-full flex-row justify-center gap-1.5 px-1"
          />
        </SectionContent>
        <SectionFooter measure={false} className="inset-x-3 -bottom-4">
          <PriceButton cfg={cfg} className="flex-1" />
        </SectionFooter>
      </SectionBody>
    </Section>
  );
}

/**
 * Defined outside the component, so that `ResourceBar` gets the same array on each render.
 */
const DIAMONDS = [AssetType.diamond];

/**
 * The order of `diamondPacks` decides the pictures: the first pack gets rank 1 and the icon
 * `pile-1`, so the packs must be sorted from small to large.
 */
export function DiamondStorePage() {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.diamondStore)}
        end={<ResourceBar assets={DIAMONDS} />}
        hasResourceBarEnd
      />
      <PageContent columnClassName="diamond-packs">
        {resolve(PaymentConfig).diamondPacks.map((cfg, index) => (
          <DiamondPackCard key={cfg.id} cfg={cfg} rank={index + 1} />
        ))}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <PaymentOrdersButton />
      </PageFooter>
    </PageContainer>
  );
}
