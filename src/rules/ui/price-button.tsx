import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { resolve } from '@/core/container';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { type AsyncButtonProps, PrimaryButton } from '@/kit/async-button';
import { Skeleton } from '@/kit/skeleton';
import { ConnectionManager } from '@/net/connection-manager';
import { type Product, getPayments } from './payments';

export function usePaymentPrices() {
  const { connected } = resolve(ConnectionManager);
  useEffect(() => {
    if (connected) void getPayments()?.prices.ensureLoaded();
  }, [connected]);
  return getPayments()?.prices;
}

interface PriceButtonProps extends Pick<AsyncButtonProps, 'size' | 'className'> {
  cfg: Product;
  onClick?: (cfg: Product) => unknown;
  disabled?: boolean;
  /** Replaces the price while the button is disabled. */
  disabledLabel?: string;
}

export const PriceButton = observer(function PriceButton({
  cfg,
  onClick,
  disabled = false,
  disabledLabel,
  ...props
}: PriceButtonProps) {
  const { t } = useTranslation();
  const prices = usePaymentPrices();
  const price = prices?.formatPrice(cfg);
  const isLoading = !!prices?.loading;
  const label = disabled && disabledLabel;
  return (
    <PrimaryButton
      bounce
      disabled={disabled || isLoading}
      // Don't return the promise: the button would show a spinner until the player closes the app store's dialog.
      onClick={() => void (onClick ? onClick(cfg) : getPayments()?.pay(cfg))}
      {...props}
    >
      {label ||
        (isLoading && !price ? (
          <Skeleton data-testid="payment-price-skeleton" className="h-5 w-16" />
        ) : (
          // In right-to-left texts, the currency sign would move to the wrong side.
          <bdi dir="ltr">{price || toPlainText(t.tpl.usd(cfg.referenceAmount))}</bdi>
        ))}
    </PrimaryButton>
  );
});
