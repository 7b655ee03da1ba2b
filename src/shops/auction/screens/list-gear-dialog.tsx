/*
 * Lists one given piece of identified gear for gold. The typed text stays in the dialog's state
 * and is parsed on each render; the resulting price enables the button and goes to
 * `AuctionService.create`. The dialog closes when the listing succeeds or when the gear is no
 * longer in the store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { IdentifiedGearSummary } from '@/inventory/identified-gear/ui/identified-gear-views';
import { PrimaryButton } from '@/kit/async-button';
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
import { ScrollArea } from '@/kit/scroll-area';
import { useAsyncAction } from '@/kit/use-async-action';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { AssetType, AuctionCurrency } from '@/proto-enums';
import { AuctionService } from '../auction-service';
import { PriceForm, parsePrice } from './price-form';

interface AuctionListGearDialogProps {
  gear: IdentifiedGear;
  dismiss: Dismiss;
}

const AuctionListGearDialog = observer(function AuctionListGearDialog({
  gear,
  dismiss,
}: AuctionListGearDialogProps) {
  const { t } = useTranslation();
  // Kept as text, so that the input can be empty or hold an invalid price while the player is
  // typing.
  const [typed, setTyped] = useState('');
  const price = parsePrice(typed);
  // The gear can disappear while the dialog is open. Because the component is an observer, a
  // change in the store leads to a new check.
  useDismissWhen(!identifiedGearStore.findById(gear.id), dismiss);
  // A falsy result keeps the dialog open with the typed price, so the player can try again.
  // Meanwhile, `selling` makes the price form inert.
  const [selling, sell] = useAsyncAction(async () => {
    if (await AuctionService.create(AssetType.identifiedGear, AuctionCurrency.gold, price, gear))
      dismiss(true);
  });
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.auction.list}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea className="low:max-h-24">
          <IdentifiedGearSummary gear={gear} hideName />
        </ScrollArea>
        <div inert={selling}>
          <PriceForm price={typed} onPriceChange={setTyped} />
        </div>
        <DialogFooter>
          <PrimaryButton disabled={!price} onClick={sell}>
            {t.ui.auction.list}
          </PrimaryButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openAuctionListGearDialog = (gear: IdentifiedGear) =>
  openDialog(({ dismiss }) => <AuctionListGearDialog gear={gear} dismiss={dismiss} />);
