/*
 * Lets the player pick a quantity with a slider and confirm it, in one dialog for purchases and
 * one for other uses. Both get their state from `useQuantity`, which limits the chosen number and
 * multiplies the assets of one unit into the totals on display. Confirming passes the quantity to
 * `onConfirm`, and only a truthy result closes the dialog. The functions at the end open the
 * dialogs and supply `dismiss`.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useMemo, useState } from 'react';
import { type Translator, useTranslation } from '@/i18n-shared';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { clamp } from '@/kit/clamp';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { SliderWithInput } from '@/kit/slider-with-input';
import type { AssetType } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import type { AssetList } from '../assets/asset-list';
import { AssetCostList } from './asset-cost';
import { AssetLineList } from './asset-line';
import { costResourceBar } from './confirm-cost-dialog';
import { CostGainView } from './cost-gain-view';
import { MissingCost } from './missing-cost';
import { ResourceBar } from './resource-bar';

/** Returns how many units the player can buy. A missing or negative `limit` means no limit. */
export function clampQuantityLimit(limit: number | undefined, affordable: number) {
  // NaN has to be caught first, because `Math.max(NaN, 0)` is NaN. Infinity becomes 0 too, so "as
  // many as you like" must be a large finite number.
  const payable = Number.isFinite(affordable) ? Math.max(affordable, 0) : 0;
  // A limit of 0 is a real limit and allows nothing. With 3 affordable units, a limit of 2 gives 2
  // and a limit of -1 gives 3.
  return limit === undefined || limit < 0 ? payable : Math.min(limit, payable);
}

/** Translates a text if it is a key such as "ui.store.purchase". */
export function translateKeyPath(t: Translator, text: string) {
  // A dot is the only sign of a key. If the translation comes back empty, the text itself is
  // shown.
  return text.includes('.') ? (t(text) as string) || text : text;
}

interface QuantityProps {
  /** The cost and gain of one unit. */
  assets: AssetList;
  /** The dialog closes if this returns true. */
  onConfirm: (count: number) => unknown;
  title?: string;
  limit?: number;
  /** Offers all quantities up to `limit`, even if the player can't afford them. */
  offerUnaffordable?: boolean;
  dismiss: Dismiss;
}

/**
 * Holds the quantity for both dialogs. `start` gets the maximum at the time of opening and returns
 * the first choice.
 */
function useQuantity({ assets, limit, offerUnaffordable }: QuantityProps, start: (max: number) => number) {
  // `offerUnaffordable` ignores what the player can pay, and a missing limit then means 0 instead
  // of no limit.
  const max = offerUnaffordable ? (limit ?? 0) : clampQuantityLimit(limit, assets.satisfiedTimes);
  // The initializer runs only on the first render. The raw choice stays stored and is clamped on
  // each render: after choosing 8, a maximum that drops to 5 gives 5, and 8 returns when the
  // maximum recovers.
  const [chosen, setChosen] = useState(() => start(max));
  // `max` can change while the dialog is open, for example with the player's gold.
  const count = clamp(chosen, 1, max);
  // If the player can't afford even one unit, show the price of one.
  const totals = useMemo(() => assets.multiply(Math.max(1, count)), [assets, count]);
  // If nothing can be bought, the minimum drops to 0 as well, so that it never exceeds a maximum
  // of 0.
  const slider = <SliderWithInput min={Math.min(1, max)} max={max} value={count} onValueChange={setChosen} />;
  return { max, count, totals, slider };
}

interface ConfirmProps extends QuantityProps {
  description?: ReactNode;
  /**
   * A number is taken as it is and then clamped to the allowed range. Default: 'max'.
   */
  defaultCount?: 'max' | 'min' | number;
  /**
   * Replaces the bar derived from the cost. An empty list hides the bar.
   */
  resourceBar?: readonly (AssetEntry | AssetType)[];
  /**
   * Without this, a total that the player can't afford doesn't disable the confirm button.
   */
  disableWhenInsufficient?: boolean;
  confirmDisabled?: boolean;
}

/** Asks how many items to sell, use or exchange. */
export const QuantityConfirmDialog = observer(function QuantityConfirmDialog(props: ConfirmProps) {
  const { assets, onConfirm, title, description, defaultCount = 'max', resourceBar, dismiss } = props;
  const { t } = useTranslation();
  const { count, totals, slider } = useQuantity(props, (max) => {
    if (defaultCount === 'max') return max;
    return defaultCount === 'min' ? Math.min(1, max) : defaultCount;
  });
  // The length check turns an empty list into `false`, which renders nothing, while a missing list
  // falls back to the assets of the cost.
  const bar = resourceBar
    ? resourceBar.length > 0 && <ResourceBar assets={resourceBar} />
    : costResourceBar(assets);
  return (
    <Dialog>
      <DialogContent overlayEnd={bar}>
        <DialogHeader>
          <DialogTitle>{title ? translateKeyPath(t, title) : t.ui.word.confirm}</DialogTitle>
        </DialogHeader>
        <DialogDescription className={description ? undefined : 'sr-only'}>{description}</DialogDescription>
        <CostGainView assets={totals} />
        {slider}
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={count < 1 || props.confirmDisabled || (props.disableWhenInsufficient && !totals.enough)}
            onClick={async () => {
              // A falsy result or a rejected promise leaves the dialog open with the chosen
              // quantity intact.
              if (await onConfirm(count)) dismiss(true);
            }}
          >
            {totals.cost.length > 0 && <AssetCostList assets={totals.cost} />}
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

interface BuyProps extends QuantityProps {
  /**
   * 'none' hides only the gains; the cost stays on the button.
   */
  preview?: 'gain-thumbs' | 'none';
}

/**
 * Asks how many units to buy, starting at one. `assets.enough` looks at a single unit: if even
 * that is too expensive, the list of missing assets takes the place of the slider. The button
 * looks at the totals and also at the maximum, so a limit of 0 disables it for a player with
 * enough gold.
 */
export const BuyQuantityDialog = observer(function BuyQuantityDialog(props: BuyProps) {
  const { assets, onConfirm, title, preview = 'gain-thumbs', dismiss } = props;
  const { t } = useTranslation();
  const { max, count, totals, slider } = useQuantity(props, () => 1);
  return (
    <Dialog>
      <DialogContent overlayEnd={costResourceBar(assets)}>
        <DialogHeader>
          <DialogTitle>{title ? translateKeyPath(t, title) : t.ui.store.purchase}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {preview === 'gain-thumbs' && (
          <AssetLineList assets={totals.gain} className="items-center justify-center" />
        )}
        {assets.enough ? slider : <MissingCost cost={assets.cost} dismiss={dismiss} />}
        <DialogFooter>
          <PrimaryButton
            disabled={max <= 0 || !totals.enough}
            onClick={async () => {
              if (await onConfirm(count)) dismiss(true);
            }}
          >
            <AssetCostList assets={totals.cost} />
            {t.ui.word.confirm}
          </PrimaryButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * Opens the purchase dialog. With a limit of 5 and gold for 3 units, the slider goes from 1 to 3.
 * `onConfirm` must return something truthy to close the dialog.
 */
export const openBuyQuantityDialog = (
  assets: AssetList,
  onConfirm: (count: number) => unknown,
  limit?: number,
  options: Pick<BuyProps, 'title' | 'preview'> = {},
) =>
  openDialog(({ dismiss }) => (
    <BuyQuantityDialog assets={assets} onConfirm={onConfirm} limit={limit} dismiss={dismiss} {...options} />
  ));

/**
 * `dismiss` comes from `openDialog`, so callers don't pass it.
 */
export const openQuantityDialog = (props: Omit<ConfirmProps, 'dismiss'>) =>
  openDialog(({ dismiss }) => <QuantityConfirmDialog {...props} dismiss={dismiss} />);
