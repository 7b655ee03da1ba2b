/*
 * Draws the controls of one wheel: single and multiple spin, the animation switch, the coin
 * purchase and the prize refresh. Spins, purchases and refreshes all go through the same
 * SpinController, and its spinning flag disables both spin buttons. Costs are wrapped in new
 * AssetLists on each render, which supply the displayed price and tell whether the player can pay
 * it.
 */
import { Check, Plus, X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { openBuyQuantityDialog } from '@/rules/ui/quantity-dialog';
import { wheelSkipAnimSetting } from '../skip-anim-setting';
import type { SpinController } from '../spin-controller';
import { WheelShopConfig } from '../tables/wheel-config';
import type { WheelModel } from '../wheel-model';
import { WheelService } from '../wheel-service';

/**
 * Upper limit passed to the quantity dialog for one purchase.
 */
const MAX_COINS_PER_PURCHASE = 100;

/**
 * The switch state lives in a shared setting, not in the component. A press stores the opposite
 * value, and the observer then changes the icon and aria-pressed.
 */
const WheelSkipAnimToggle = observer(function WheelSkipAnimToggle() {
  const { t } = useTranslation();
  const { enabled } = wheelSkipAnimSetting;
  const Mark = enabled ? Check : X;
  return (
    <Button
      variant="outline"
      size="xs"
      aria-pressed={enabled}
      data-testid="wheel-skip-anim"
      onClick={() => wheelSkipAnimSetting.setEnabled(!enabled)}
    >
      <Mark className="size-4" />
      {t.ui.wheel.skipAnim}
    </Button>
  );
});

interface SpinButtonProps {
  /**
   * The price of this spin. The button is disabled while the player holds too little.
   */
  assets: AssetList;
  /**
   * Used for the label and the test id, not for the request. The handler decides between a single
   * and a multiple spin.
   */
  count: number;
  spinning: boolean;
  /**
   * The result is returned to AsyncButton, so a promise from the controller can be awaited there.
   */
  onSpin: () => unknown;
}

/**
 * An observer of its own, so that a change in what the player holds can update the button's
 * disabled state.
 */
const SpinButton = observer(function SpinButton({ assets, count, spinning, onSpin }: SpinButtonProps) {
  const { t } = useTranslation();
  return (
    <AsyncButton
      variant="outline"
      className="flex-1 max-[380px]:px-1.5"
      data-testid={`wheel-spin-${count}`}
      disabled={spinning || !assets.enough}
      onClick={onSpin}
    >
      <AssetCostList assets={assets.cost} />
      {t.ui.wheel.button(count)}
    </AsyncButton>
  );
});

/**
 * The wheel and the controller are handed in by the parent, so whatever else uses that controller
 * shares the spinning state with these buttons.
 */
interface WheelControlsProps {
  wheel: WheelModel;
  controller: SpinController;
}

export const WheelControls = observer(function WheelControls({
  wheel: { cfg },
  controller,
}: WheelControlsProps) {
  const { t } = useTranslation();
  const { spinning } = controller;
  // Also the source of the coin balance shown on the purchase button, which reads the first cost
  // entry. The config must therefore list at least one cost for a single spin whenever coins are
  // on sale.
  const singleSpin = new AssetList(cfg.oneCost);
  // Looked up by wheel type. If the list is empty, the purchase button is left out for this wheel.
  const coin = new AssetList(resolve(WheelShopConfig).cfg.buyCmds[cfg.type]);
  // Serves as both the price on the refresh button and the price in the confirmation dialog, so
  // the two can't differ. The request is sent from the dialog's callback, not from the first
  // press.
  const refresh = new AssetList(cfg.refreshCost);
  return (
    <div className="flex flex-col gap-3 px-3">
      <div className="flex gap-3 max-[380px]:gap-2">
        <SpinButton
          assets={singleSpin}
          count={1}
          spinning={spinning}
          onSpin={() => controller.spin(cfg.type, false)}
        />
        <SpinButton
          assets={new AssetList(cfg.multiCost)}
          count={cfg.multiNum}
          spinning={spinning}
          onSpin={() => controller.spin(cfg.type, true)}
        />
      </div>
      <div className="flex flex-wrap items-center justify-center gap-1.5 max-[380px]:gap-1 max-[380px]:*:px-2">
        <WheelSkipAnimToggle />
        {!coin.empty && (
          <Button
            variant="outline"
            size="xs"
            onClick={() =>
              openBuyQuantityDialog(
                coin,
                (count) => controller.change(() => WheelService.buy(cfg.type, count)),
                MAX_COINS_PER_PURCHASE,
                {
                  title: t.ui.wheel.buyLuckySilver,
                },
              )
            }
          >
            {formatNumber(t, AssetHelper.getHoldCount(singleSpin.cost[0]!))}
            <ScreenReaderText>{t.ui.wheel.buyLuckySilver}</ScreenReaderText>
            <Plus className="size-4" />
          </Button>
        )}
        <Button
          variant="outline"
          size="xs"
          onClick={() =>
            openConfirmDialog(() => controller.change(() => WheelService.refresh(cfg.type)), {
              title: t.ui.wheel.refreshTitle,
              price: refresh,
            })
          }
        >
          <AssetCostList assets={refresh.cost} />
          {t.ui.word.refresh}
        </Button>
      </div>
    </div>
  );
});
