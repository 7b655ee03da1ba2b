import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { resolve } from '@/core/container';
import { toPlainText, useTranslation } from '@/i18n-shared';
import { type AsyncButtonProps, PrimaryButton } from '@/kit/async-button';
import { Skeleton } from '@/kit/skeleton';
import { ConnectionManager } from '@/net/connection-manager';
import { type Product, getPayments } from './payments';

/** The prices of the store, asked for again at each new connection. */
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
  /** Instead of the price, while disabled. */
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
      // The purchase goes on in the store's own windows, so nothing waits for it here.
      onClick={() => void (onClick ? onClick(cfg) : getPayments()?.pay(cfg))}
      {...props}
    >
      {label ||
        (isLoading && !price ? (
          <Skeleton data-testid="payment-price-skeleton" className="h-5 w-16" />
        ) : (
          // Between right-to-left words the sign of the currency would change sides with its letters.
          <bdi dir="ltr">{price || toPlainText(t.tpl.usd(cfg.referenceAmount))}</bdi>
        ))}
    </PrimaryButton>
  );
});
