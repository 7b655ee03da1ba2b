/*
 * Asks the player to confirm the use of a supply and then sends it. The dialog looks up the cost
 * for its type and shows it on the confirm button; `use` passes the type and the selected hero to
 * `SolitaryService.supply`, which updates the store. After a success the dialog reports it and
 * closes, while after a failure it stays open for another attempt.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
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
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { AssetType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdSolitaryCoin } from '@/rules/commands';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { SolitaryService } from '../solitary-service';
import { solitaryStore } from '../solitary-store';
import { SolitaryConfig, type SolitarySupplyType } from '../tables/solitary-config';

interface SolitarySupplyDialogProps {
  type: SolitarySupplyType;
  dismiss: Dismiss;
}

const SolitarySupplyDialog = observer(function SolitarySupplyDialog({
  type,
  dismiss,
}: SolitarySupplyDialogProps) {
  const { t } = useTranslation();
  // Each supply type needs an entry in the config's `supplies`. Without one, `find` returns
  // `undefined` and the destructuring throws.
  const { supplyCost } = resolve(SolitaryConfig).cfg.supplies.find((supply) => supply.type === type)!;
  // All coins are used at once.
  const coins = type === AssetType.solitaryCoin && solitaryStore.solitaryCoin;
  // `coins` is false for the other types and 0 if no coin is left, and both lead to the configured
  // `supplyCost`. With 7 coins, the list holds a change of -7, so the dialog shows a cost of 7.
  const { cost } = new AssetList(coins ? [cmdSolitaryCoin(-coins)] : supplyCost);
  // Supplies other than coins can only be used during a run. The daily reset ends the run, so close their dialog then.
  useDismissWhen(type !== AssetType.solitaryCoin && !solitaryStore.heroes.length, dismiss);
  async function use() {
    // The hero is read at the tap, not at the last render. It is null if there is none to select,
    // for example when coins are used before a run has started.
    if (!(await SolitaryService.supply(type, solitaryStore.selected?.heroId ?? null))) return;
    // Reads the translation after the request, so the message is in the language that is current
    // by then, whereas `t` belongs to an earlier render.
    void eventBus.emit('notifier', 'success', currentTranslation.t.ui.word.success);
    dismiss(true);
  }
  return (
    <Dialog>
      <DialogContent overlayEnd={<ResourceBar assets={cost} />} data-testid="solitary-supply">
        <DialogHeader>
          <DialogTitle>{t.ui.solitary.supply[type]}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="text-foreground">{AssetHelper.desc(t, type)}</DialogDescription>
        <DialogFooter>
          <AsyncButton variant="bounce" disabled={!new AssetList(supplyCost).enough} onClick={use}>
            <AssetCostList assets={cost} />
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/** Lets the player use a supply on the selected hero, on the enemy or in the shop, depending on its type. */
export const openSolitarySupplyDialog = (type: SolitarySupplyType) =>
  openDialog(({ dismiss }) => <SolitarySupplyDialog type={type} dismiss={dismiss} />);
