/*
 * Lets the player identify several pieces from one stack of gear, optionally with sigils that
 * raise the quality. The sigil choice changes the price per piece, the price limits how many
 * pieces are possible, and that limit corrects the count from the slider. The total cost and the
 * preview are then drawn from the corrected count. If the bag has no free place, the slider gives
 * way to a message and the button for more capacity.
 */
import { MoveRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { clamp } from '@/kit/clamp';
import { CostGainLayout } from '@/kit/cost-gain-layout';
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
import { pressProps } from '@/kit/press-props';
import { SliderWithInput } from '@/kit/slider-with-input';
import { playerStore } from '@/player/player-store';
import { AssetType, ErrorCode } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdDelItem } from '@/rules/commands';
import { AssetCell } from '@/rules/ui/asset-cell';
import { ResourceBar } from '@/rules/ui/resource-bar';
import type { GearRecord } from '../../gear/gear-helper';
import { GearService } from '../../gear/gear-service';
import { identifiedGearStore } from '../identified-gear-store';
import { IDENTIFY_SETTINGS } from '../tables/identify-settings';
import { GearCapacityButton } from './gear-capacity';
import {
  IdentifyPreviewCell,
  IdentifyQualityRangeLabel,
  type SigilChoice,
  openIdentifyPreview,
} from './identify-preview';
import { IdentifySigilSelector } from './identify-sigil-selector';

/**
 * Upper limit for one confirmation, even if the stack, the bag and the resources would allow more.
 */
const MAX_GEAR_PER_REQUEST = 10;
const { identifySigilItemId } = IDENTIFY_SETTINGS;
const RESOURCES = [AssetType.gold, { type: AssetType.item, cfgId: identifySigilItemId }];

/** Keeps the chosen count within the maximum, which can change while the dialog is open. */
function useIdentifyCount(max: number) {
  // Starts at the maximum, so the player lowers the count instead of raising it.
  const [chosenCount, setChosenCount] = useState(max);
  // With a maximum of 3, a chosen 8 becomes 3. With a maximum of 0 the count is 0, and once the
  // maximum rises again, that 0 becomes 1.
  const count = max > 0 ? clamp(chosenCount, 1, max) : 0;
  // React allows setting state during render if a condition ends the loop: on the next pass both
  // values are equal. Storing the lowered count also means that it doesn't jump back up when the
  // maximum grows.
  if (count !== chosenCount) setChosenCount(count);
  return [count, setChosenCount] as const;
}

const IdentifyDialog = observer(function IdentifyDialog({
  stack,
  dismiss,
}: {
  stack: GearRecord;
  dismiss: Dismiss;
}) {
  const { t } = useTranslation();
  // Starts without sigils and without a guaranteed quality.
  const [choice, setChoice] = useState<SigilChoice>({ minQuality: null, sigilCount: 0 });
  const { cfg } = stack;
  const { sigilCount, minQuality } = choice;

  // Price for a single piece. The sigil command is left out at 0, so no empty sigil cost is shown.
  const unit = new AssetList([
    ...cfg.identify,
    ...(sigilCount ? [cmdDelItem(identifySigilItemId, sigilCount)] : []),
  ]);
  // The bag can hold more than its capacity allows, so a negative difference counts as no free
  // place.
  const freePlaces = Math.max(0, playerStore.gearIdentifiedCapacity - identifiedGearStore.records.length);
  // The tightest limit wins. With 25 pieces in the stack, 7 free places and resources for 12, the
  // maximum is 7. At 0 the slider is disabled and has just the value 0.
  const max = Math.min(stack.count, freePlaces, unit.satisfiedTimes, MAX_GEAR_PER_REQUEST);
  const [count, setCount] = useIdentifyCount(max);
  // If nothing can be identified, the cost and preview for one piece are still shown, so the
  // player sees what is needed. The confirm button tests the real count and stays disabled.
  const displayedCount = Math.max(1, count);
  // Multiplies the sigils too: 2 per piece and 5 pieces make 10.
  const total = unit.multiply(displayedCount);

  return (
    <Dialog>
      <DialogContent overlayEnd={<ResourceBar assets={RESOURCES} />}>
        <DialogHeader>
          <DialogTitle>{t.ui.gear.identify}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <CostGainLayout
          cost={total.cost.map((asset) => (
            <AssetCell key={`${asset.type}-${asset.cfgId}`} asset={asset} countPos="top" className="w-14" />
          ))}
          center={<MoveRight aria-hidden className="size-8 rtl:-scale-x-100" />}
          gain={[
            <div
              key="gear"
              className="flex cursor-pointer flex-col items-center"
              {...pressProps(() => openIdentifyPreview(cfg, displayedCount))}
            >
              <div className="w-20">
                <IdentifyPreviewCell cfg={cfg} count={displayedCount} />
              </div>
              <IdentifyQualityRangeLabel cfg={cfg} choice={choice} />
            </div>,
          ]}
        />
        {freePlaces ? (
          <SliderWithInput
            min={Math.min(1, max)}
            max={Math.max(0, max)}
            value={count}
            disabled={max < 1}
            aria-label={t.ui.gear.identify}
            onValueChange={setCount}
          />
        ) : (
          <div className="flex items-center justify-center gap-3">
            {t.enum.error[ErrorCode.GEAR_BAG_FULL]}
            <GearCapacityButton />
          </div>
        )}
        <IdentifySigilSelector cfg={cfg} choice={choice} onChange={setChoice} />
        <p className="text-center text-sm text-muted-foreground">{t.ui.gear.identifyTips}</p>
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={count < 1 || !total.enough}
            onClick={async () => {
              // `sigilCount` is the number per piece, as the count is sent separately. The dialog
              // closes only after a truthy result, so otherwise the player's choices are kept.
              if (await GearService.identify(cfg.id, count, sigilCount, minQuality)) dismiss(true);
            }}
          >
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/** Lets the player turn hero gear into gear for the player's character, with random attributes. */
export const openIdentifyDialog = (stack: GearRecord) =>
  openDialog(({ dismiss }) => <IdentifyDialog stack={stack} dismiss={dismiss} />);
