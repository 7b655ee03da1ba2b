/*
 * Asks the player to confirm a sale of identified gear and shows the gold it brings, with one row
 * for each quality and a total. The single and the batch opener use the same dialog, which filters
 * the given list again on each render; rows, total, warning and request all work on the filtered
 * list. A successful sale runs onSuccess and then dismisses the dialog, while a failed one leaves
 * it open.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Checkbox } from '@/kit/checkbox';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Icon } from '@/kit/icon';
import { Label } from '@/kit/label';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import type { SelectionStore } from '@/kit/selection-store';
import { AssetType, QUALITY_LIST, Quality } from '@/proto-enums';
import { AssetLine } from '@/rules/ui/asset-line';
import type { IdentifiedGear } from '../identified-gear';
import { IdentifiedGearService } from '../identified-gear-service';
import { identifiedGearStore } from '../identified-gear-store';
import { isProtected } from '../protected-gear';

/** Selling gear of this quality or better needs an additional confirmation. */
const WARN_QUALITY = Quality.epic;
/**
 * toReversed returns a new array, so the shared quality list keeps its order.
 */
const BEST_FIRST = QUALITY_LIST.toReversed();

/**
 * The sum starts at 0, which is also the result for an empty list. Two pieces priced 100 and 250
 * give 350.
 */
const goldOf = (gears: readonly IdentifiedGear[]) => gears.reduce((sum, { cfg }) => sum + cfg.price, 0);

/**
 * Takes gear instead of a sum, so that the rows and the total are worked out by the same rule.
 */
export const GoldLine = ({ gears }: { gears: readonly IdentifiedGear[] }) => (
  <AssetLine asset={{ type: AssetType.gold, count: goldOf(gears) }} label={false} />
);

interface SellDialogProps {
  gears: readonly IdentifiedGear[];
  /**
   * Runs only after a successful sale, not when the dialog is closed in another way.
   */
  onSuccess?: () => void;
  dismiss: Dismiss;
}

/** Ignores gear that was equipped, locked or removed since the dialog opened. */
const IdentifiedGearSellDialog = observer(function IdentifiedGearSellDialog({
  gears,
  onSuccess,
  dismiss,
}: SellDialogProps) {
  const { t } = useTranslation();
  const [confirmed, setConfirmed] = useState(false);
  // The lookup goes by id, so gear counts as present while the store has an entry with that id.
  // Everything below must use this list and not the gears prop, or the total could include gold
  // for gear that isn't sent.
  const sold = gears.filter((gear) => !isProtected(gear) && identifiedGearStore.findById(gear.id));
  // Looks only at gear that is still for sale. If the last piece of epic or better quality drops
  // out, the checkbox disappears and the button no longer waits for it.
  const needsConfirmation = sold.some(({ quality }) => quality >= WARN_QUALITY);
  // Qualities without gear get no row. One epic and two common pieces give two rows, with the
  // counts 1 and 2.
  const groups = BEST_FIRST.map((quality) => ({
    quality,
    group: sold.filter((gear) => gear.quality === quality),
  })).filter(({ group }) => group.length);
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{gears.length > 1 ? t.ui.gear.sellBatch : t.ui.word.sell}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <div className="grid grid-cols-[1fr_auto_auto] items-center gap-x-6 gap-y-2">
          {groups.map(({ quality, group }) => (
            <div key={quality} className="contents" data-testid="sell-group">
              <span className="flex items-center gap-2">
                <Icon icon={`quality-${1000 + quality}`} className="w-6" />
                <span className={QualityStyle.text(quality)}>{QualityStyle.getName(t, quality)}</span>
              </span>
              <span className="text-end tabular-nums">{group.length}</span>
              <GoldLine gears={group} />
            </div>
          ))}
        </div>
        {needsConfirmation && (
          <div className="flex items-center gap-2">
            <Checkbox id="confirm" checked={confirmed} onCheckedChange={(on) => setConfirmed(on === true)} />
            <Label htmlFor="confirm">{t.ui.gear.sell.confirm}</Label>
          </div>
        )}
        <div className="flex items-center justify-end gap-3 border-t border-panel-border pt-3">
          <span className="text-muted-foreground">{t.ui.word.total}</span>
          <GoldLine gears={sold} />
        </div>
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={!sold.length || (needsConfirmation && !confirmed)}
            onClick={async () => {
              // A falsy result keeps the dialog open and skips onSuccess, so a batch selection
              // survives a failed sale and the player can try again.
              if (!(await IdentifiedGearService.sell(sold.map(({ id }) => id)))) return;
              onSuccess?.();
              dismiss(true);
            }}
          >
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openIdentifiedGearSellDialog = (gear: IdentifiedGear) =>
  openDialog(({ dismiss }) => <IdentifiedGearSellDialog gears={[gear]} dismiss={dismiss} />);

export const openIdentifiedGearBatchSellDialog = (
  selection: SelectionStore<IdentifiedGear>,
  onSuccess?: () => void,
) => {
  // Read once, when the dialog is opened. After that the selection is needed only for clearing it
  // in onSuccess.
  const gears = selection.selected;
  return openDialog(({ dismiss }) => (
    <IdentifiedGearSellDialog
      gears={gears}
      onSuccess={() => {
        // Cleared before the caller's callback runs, so that callback doesn't find the sold gear
        // still selected.
        selection.deselectAll();
        onSuccess?.();
      }}
      dismiss={dismiss}
    />
  ));
};
