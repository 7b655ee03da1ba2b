/*
 * Lets the player pick one reward and the number of uses, then spends the items through
 * `ItemService`. Cost and gains go into one `AssetList`, which yields the highest possible count,
 * the rewards on display and the cost on the button. The choice is kept as an index into the
 * gains, and the service receives that index.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { clamp } from '@/kit/clamp';
import { DialogFooter } from '@/kit/dialog';
import { Separator } from '@/kit/separator';
import { SliderWithInput } from '@/kit/slider-with-input';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { costResourceBar } from '@/rules/ui/confirm-cost-dialog';
import { ItemHelper } from '../item-helper';
import { ItemService } from '../item-service';
import { type ItemDialogProps, ItemDialogFrame } from './item-dialog-frame';

// Renamed, because the linter considers every function called `use` a React hook.
const { use: consume } = ItemService;

/** The dialog of an item that lets the player choose one of several rewards. */
export const ItemChooseDialog = observer(function ItemChooseDialog({ item, dismiss }: ItemDialogProps) {
  const { t } = useTranslation();
  const { cfg } = item;
  // Describes a single use. Either field may be missing, hence the empty defaults.
  const unit = new AssetList([...(cfg.cost ?? []), ...(cfg.gain ?? [])]);
  const max = unit.satisfiedTimes;
  const [chosenCount, setCount] = useState(max);
  const [selected, setSelected] = useState(0);
  // The state keeps its first value when `max` changes later, so the limit is applied again on
  // each render. A stored 8 becomes 5 once only 5 uses are possible.
  const count = clamp(chosenCount, 1, max);
  // Scales by at least one use, so the rewards stay visible with their normal amounts even while
  // the button is disabled.
  const total = unit.multiply(Math.max(1, count));
  return (
    <ItemDialogFrame item={item} overlayEnd={costResourceBar(unit)}>
      <Separator>{t.ui.item.selectGain}</Separator>
      <div className="grid max-h-[40dvh] grid-cols-5 gap-2 overflow-y-auto">
        {total.gain.map((asset, index) => (
          <AssetCell
            // The index is a stable key, because the order of the rewards never changes.
            key={index}
            asset={asset}
            selected={index === selected}
            aria-pressed={index === selected}
            className="mx-auto"
            onClick={() => setSelected(index)}
          />
        ))}
      </div>
      <SliderWithInput min={Math.min(1, max)} max={max} value={count} onValueChange={setCount} />
      <DialogFooter>
        <AsyncButton
          variant="bounce"
          disabled={count < 1}
          onClick={async () => {
            // The dialog stays open with the same selection if the call doesn't report success.
            // `consume` runs detached from its service, so `use` must not rely on `this`.
            if (await consume(cfg.id, count, selected)) dismiss(true);
          }}
        >
          <AssetCostList assets={total.cost} />
          {ItemHelper.useLabel(t, cfg.type)}
        </AsyncButton>
      </DialogFooter>
    </ItemDialogFrame>
  );
});
