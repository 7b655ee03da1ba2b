/*
 * Shows a paid product as a compact card: the name beside the price button, then the assets that
 * the player gets, then the description.
 */
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { PriceButton } from '@/rules/ui/price-button';
import type { PaymentCfg } from '../catalogue';
import { PaymentHelper } from '../payment-helper';

interface PaidProductCardProps {
  cfg: PaymentCfg;
  /** Hides the price button, because the parent component shows one. */
  actionInFooter?: boolean;
  className?: string;
}

/**
 * A parent that sets `actionInFooter` must offer the purchase itself, because the card then has no
 * button.
 */
export function PaidProductCard({ cfg, actionInFooter = false, className }: PaidProductCardProps) {
  const { t } = useTranslation();
  // Empty for products without a description. The last line is left out then, so it leaves no gap.
  const desc = PaymentHelper.desc(t, cfg);
  return (
    <div className={mergeClassNames('flex flex-col gap-2', className)}>
      <div className="flex items-center justify-between gap-2">
        <b className="min-w-0">{PaymentHelper.getName(t, cfg)}</b>
        {!actionInFooter && <PriceButton cfg={cfg} size="sm" />}
      </div>
      <AssetCellList
        assets={new AssetList(cfg.gain).gain}
        className="grid grid-cols-[repeat(6,minmax(0,3.5rem))] gap-1"
      />
      {desc && <span className="text-xs text-amber-300">{desc}</span>}
    </div>
  );
}
