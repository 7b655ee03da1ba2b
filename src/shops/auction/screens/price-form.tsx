/*
 * Turns a typed price into a number and shows the seller what remains after tax. The parent owns
 * the text and gets each change through `onPriceChange`; `PriceForm` parses it only for the
 * preview. `AmountRow` draws one labeled amount and also serves listings elsewhere.
 */
import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import { Input } from '@/kit/input';
import { Label } from '@/kit/label';
import { AssetType, AuctionCurrency } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetLine } from '@/rules/ui/asset-line';
import { auctionNetGain, auctionPriceAsset } from '../listing';
import { AuctionConfig } from '../tables/auction-config';

/** Returns 0 unless the text is a positive whole number. */
export function parsePrice(text: string) {
  // Examples: '100' gives 100, while '', '2.5', '-3' and 'abc' give 0. Numbers above 2^53 - 1 also
  // give 0, because they could be rounded. Callers can thus treat 0 as "no valid price".
  const price = Number(text);
  return Number.isSafeInteger(price) && price > 0 ? price : 0;
}

interface AmountRowProps {
  label: string;
  /** Negative for a deduction, such as the tax. */
  amount: number;
  /**
   * Gold is used only if this is undefined. Null doesn't trigger the default and is passed on.
   */
  currency?: AuctionCurrency | null;
}

/**
 * An amount of 0 is shown as a plain '0', without an asset line.
 */
export const AmountRow = ({ label, amount, currency = AuctionCurrency.gold }: AmountRowProps) => (
  <div className="flex items-center justify-between gap-3 text-sm">
    <span className="text-muted-foreground">{label}</span>
    {amount ? (
      <AssetLine
        asset={auctionPriceAsset(currency, amount)}
        label={false}
        quality={false}
        total={false}
        onClick={null}
        className="[&>span:first-child]:size-6"
      />
    ) : (
      '0'
    )}
  </div>
);

interface PriceFormProps {
  /** The text in the input. */
  price: string;
  onPriceChange: (price: string) => void;
}

/**
 * The tax and net gain appear only for a valid price. The tax is negated for its row, so a tax of
 * 5 is passed as -5.
 */
export const PriceForm = observer(function PriceForm({ price: typed, onPriceChange }: PriceFormProps) {
  const { t } = useTranslation();
  // Connects the label to the input, and stays unique if several forms are on the page.
  const id = useId();
  const { price: priceText, netGainLabel, taxLabel, taxTip } = t.ui.auction;
  const price = parsePrice(typed);
  const { netGain, tax } = auctionNetGain(price, resolve(AuctionConfig).cfg.taxRate);
  const gold = AssetHelper.getAssetView(t, { type: AssetType.gold });
  return (
    <div className="flex flex-col gap-2">
      <p className="text-sm text-muted-foreground">{taxTip}</p>
      <div className="flex items-center gap-3">
        <Label htmlFor={id} className="flex shrink-0 items-center gap-1.5">
          <Icon icon={gold.icon} className="size-7" />
          {gold.name}
        </Label>
        <Input
          id={id}
          type="number"
          inputMode="numeric"
          autoComplete="off"
          min={1}
          step={1}
          placeholder={priceText}
          value={typed}
          onChange={({ target }) => onPriceChange(target.value)}
        />
      </div>
      {price > 0 && (
        <div className="flex flex-col gap-1">
          <AmountRow label={taxLabel} amount={-tax} />
          <AmountRow label={netGainLabel} amount={netGain} />
        </div>
      )}
    </div>
  );
});
