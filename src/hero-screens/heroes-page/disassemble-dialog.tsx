/*
 * Asks the player to confirm the disassembly of the selected heroes: it lists how many there are
 * of each star level and what they yield, then sends their ids to `HeroService`. The dialog reads
 * the selection store while it renders, so a selection that changes while it is open also changes
 * the counts, the gain and the need for the additional confirmation. Only a truthy answer from the
 * service clears the selection, runs the caller's callback and closes the dialog.
 */
import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import type { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { heroCompensation } from '@/hero/tables/hero-revert';
import { useTranslation } from '@/i18n-shared';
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
import { Label } from '@/kit/label';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import { StarRow } from '@/kit/tiles';
import { AssetList } from '@/rules/assets/asset-list';
import { sumCmds } from '@/rules/commands';
import { AssetInlineList } from '@/rules/ui/asset-line';
import { ConfirmButton } from '@/rules/ui/confirm-cost-dialog';

/** Heroes with at least this many stars require an additional confirmation. */
const PRECIOUS_STAR = 4;

/** What the player gets for the heroes themselves. Excludes the refund for levels, gems and equipment. */
export const disassemblyGain = (heroes: readonly Pick<Hero, 'cfg'>[]) =>
  new AssetList(sumCmds(heroes.map(({ cfg }) => heroCompensation(cfg.star)))).gain;

interface HeroDisassembleDialogProps {
  selection: HeroSelectionStore;
  onSuccess: () => void;
  dismiss: Dismiss;
}

export const HeroDisassembleDialog = observer(function HeroDisassembleDialog({
  selection,
  onSuccess,
  dismiss,
}: HeroDisassembleDialogProps) {
  const { t } = useTranslation();
  const id = useId();
  const [confirmed, setConfirmed] = useState(false);
  const { selected } = selection;
  // The set drops duplicate star levels, and the comparison sorts them as numbers. Heroes with 3,
  // 1 and 3 stars give [1, 3], so there are two rows, with the counts 1 and 2.
  const stars = [...new Set(selected.map(({ cfg }) => cfg.star))].sort((a, b) => a - b);
  const precious = stars.some((star) => star >= PRECIOUS_STAR);

  async function disassemble() {
    // A falsy result leaves the selection and the dialog as they are, so the player can try again.
    if (!(await HeroService.disassemble(selected.map((hero) => hero.id)))) return;
    selection.deselectAll();
    onSuccess();
    dismiss();
  }
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.disassemble.label}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ul className="flex flex-col gap-2">
          {stars.map((star) => (
            <li key={star} className="grid grid-cols-[5rem_1fr_auto] items-center gap-3">
              {t.ui.hero.star.level(star)}
              <StarRow star={star} />
              <b className="tabular-nums">{selected.filter(({ cfg }) => cfg.star === star).length}</b>
            </li>
          ))}
        </ul>
        <Separator />
        <AssetInlineList assets={disassemblyGain(selected)} className="flex-row justify-center gap-6" />
        {precious && (
          <Label htmlFor={id} className="flex items-center justify-center gap-2 py-2">
            <Checkbox
              id={id}
              checked={confirmed}
              onCheckedChange={(checked) => setConfirmed(checked === true)}
            />
            {t.ui.hero.disassemble.confirm}
          </Label>
        )}
        <DialogFooter>
          <ConfirmButton variant="destructive" disabled={precious && !confirmed} onClick={disassemble}>
            {t.ui.word.confirm}
          </ConfirmButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * Passes on the store itself, not a list of the selected heroes, so the dialog follows later
 * changes. `onSuccess` runs only after a successful request, not when the player dismisses the
 * dialog.
 */
export const openHeroDisassembleDialog = (selection: HeroSelectionStore, onSuccess: () => void) =>
  openDialog(({ dismiss }) => (
    <HeroDisassembleDialog selection={selection} onSuccess={onSuccess} dismiss={dismiss} />
  ));
