/*
 * Shows a dialog in which the player buys more slots for a bag, with the purchases left, the slots
 * per purchase and the current use. The caller supplies the bag's state as a function and makes
 * the purchase in `expand`. Each render calls `bag()`, picks the price of the next expansion and
 * derives from it what the button shows and whether it can be pressed.
 */
import { observer } from 'mobx-react-lite';
import { eventBus } from '@/core/event-bus';
import { type Translator, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { AssetList } from '../assets/asset-list';
import type { Cmd } from '../commands/cmd';
import { AssetCostList } from './asset-cost';
import { costResourceBar } from './confirm-cost-dialog';
import { metClass } from './met-class';

interface BagState {
  boughtExpansions: number;
  /**
   * One price per expansion, in the order of purchase: after 2 purchases, `costs[2]` is the price
   * of the third.
   */
  costs: readonly (readonly Cmd[])[];
  slotsPerExpansion: number;
  held: number;
  capacity: number;
}

interface CapacityExpandOptions {
  /** For example "Gear Bag". */
  bagName: (t: Translator) => string;
  /** A function, so that the open dialog updates when the bag changes. */
  bag: () => BagState;
  /**
   * Must resolve to true for the success message to appear.
   */
  expand: () => Promise<boolean>;
}

const CapacityExpandDialog = observer(function CapacityExpandDialog({
  bagName,
  bag,
  expand,
}: CapacityExpandOptions) {
  const { t } = useTranslation();
  const { dialog, remaining, tips, current } = t.ui.capacity;
  const { boughtExpansions, costs, slotsPerExpansion, held, capacity } = bag();
  // Undefined once all expansions are bought. There is then no asset list, and the button is
  // disabled.
  const cost = costs[boughtExpansions];
  const assets = cost && new AssetList(cost);
  // With 5 prices and 3 purchases, 2 are left. The lower bound avoids a negative number if more
  // were bought than there are prices.
  const left = Math.max(0, costs.length - boughtExpansions);
  return (
    <Dialog>
      <DialogContent overlayEnd={costResourceBar(assets)}>
        <DialogHeader>
          <DialogTitle>{dialog(bagName(t))}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <dl className="grid grid-cols-[1fr_auto] gap-x-6 gap-y-3 [&_dd]:text-end [&_dd]:tabular-nums">
          <dt>{remaining}</dt>
          <dd className={metClass(left > 0)}>{t.tpl.fraction(left, costs.length)}</dd>
          <dt>{tips}</dt>
          <dd>{slotsPerExpansion}</dd>
          <dt>{current(bagName(t))}</dt>
          <dd className={metClass(held < capacity)}>{t.tpl.fraction(held, capacity)}</dd>
        </dl>
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={!assets?.enough}
            onClick={async () => {
              if (await expand()) await eventBus.emit('notifier', 'success', t.ui.sys.success);
            }}
          >
            {assets && <AssetCostList assets={assets.cost} />}
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/** Lets the player buy more slots for a bag. The dialog stays open after a purchase. */
export const openCapacityExpandDialog = (options: CapacityExpandOptions) =>
  openDialog(() => <CapacityExpandDialog {...options} />);
