/*
 * Shows one piece of identified gear with the actions that its state allows. The dialog picks the
 * actions by whether the gear is worn: worn gear can be taken off or changed, other gear can be
 * unbound, listed in the auction or sold. Sharing and locking are there in both cases. The
 * components are observers, so the buttons change while the dialog is open, for example after
 * locking. A read-only mode leaves out the whole footer.
 */
import { observer } from 'mobx-react-lite';
import { eventBus } from '@/core/event-bus';
import { RichText, useTranslation } from '@/i18n-shared';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { CenteredText } from '@/kit/centered-text';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Icon } from '@/kit/icon';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { FeatureType, ShareType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdDiamond } from '@/rules/commands';
import { FeatureGate } from '@/rules/features/feature-gate';
import { ConditionList } from '@/rules/ui/condition-list';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { DialogItemHeader } from '@/rules/ui/item-detail';
import { ShareButton } from '@/social/share/share-button';
import { GearHelper } from '../../gear/gear-helper';
import { WornActions } from '../../ui/worn-actions';
import type { IdentifiedGear } from '../identified-gear';
import { IdentifiedGearRules } from '../identified-gear-rules';
import { IdentifiedGearService } from '../identified-gear-service';
import { isWorn } from '../protected-gear';
import { openGearSelectDialog } from './gear-select-dialog';
import { IdentifiedGearSummary } from './identified-gear-views';
import { openIdentifiedGearSellDialog } from './sell-dialog';

interface ActionsProps {
  gear: IdentifiedGear;
  /**
   * Closes the detail dialog. Actions that lead to another dialog call it first.
   */
  dismiss: Dismiss;
}

/**
 * Sends the opposite of the current state. The icon is gray while the gear is unlocked, and
 * `aria-pressed` tells screen readers the same.
 */
const LockToggle = observer(function LockToggle({ gear }: { gear: IdentifiedGear }) {
  return (
    <AsyncButton
      variant="outline"
      size="icon"
      aria-label={useTranslation().t.ui.word.lock}
      aria-pressed={gear.locked}
      data-testid="gear-lock-toggle"
      onClick={() => IdentifiedGearService.lock(gear, !gear.locked)}
    >
      <Icon icon="icon-slot-lock" className={mergeClassNames('w-6', !gear.locked && 'grayscale')} />
    </AsyncButton>
  );
});

/** Bound gear can't be sold in the auction. Unbinding costs diamonds. */
const BagActions = observer(function BagActions({ gear, dismiss }: ActionsProps) {
  const { t } = useTranslation();

  // Nothing is sent until the player confirms the price. The cost is negated because the asset
  // list takes it as a loss of diamonds. By the rule in the settings, rare gear of level 10 costs
  // 10 × 2 × 1.2 × 2 = 48.
  const unbind = () =>
    openConfirmDialog(() => IdentifiedGearService.unbind(gear), {
      text: <RichText tpl={t.ui.gear.unbindTip} />,
      price: new AssetList([cmdDiamond(-IdentifiedGearRules.calcUnbindCost(gear))]),
    });
  async function list() {
    // Checked on tap instead of hiding the button, so the player learns which conditions are still
    // open. The detail dialog stays open in this case.
    if (!FeatureGate.isEnabled(FeatureType.auction)) {
      const cond = FeatureGate.featureCond(FeatureType.auction);
      return eventBus.emit('notifier', 'error', <ConditionList cond={cond} />);
    }
    // Closes before the import, so the details don't stay on screen while the auction code loads.
    dismiss();
    // Imported on demand, so this module doesn't pull in the auction dialog when it loads.
    return (await import('@/shops/auction/screens/list-gear-dialog')).openAuctionListGearDialog(gear);
  }

  // The lock decides first. Locked gear shows at most a disabled unbind button, and that only if
  // it is bound. Unlocked gear can be sold in both states, together with unbinding if it is bound
  // or listing if it is not.
  return (
    <>
      {gear.bound && (
        <Button variant="outline" disabled={gear.locked} onClick={unbind}>
          {t.ui.gear.unbind}
        </Button>
      )}
      {!gear.locked && !gear.bound && (
        <Button variant="outline" onClick={list}>
          {t.ui.auction.list}
        </Button>
      )}
      {!gear.locked && (
        <PrimaryButton
          onClick={() => {
            // Closes the details first, so they don't remain behind the sale dialog for gear that
            // may be gone afterwards.
            dismiss();
            openIdentifiedGearSellDialog(gear);
          }}
        >
          {t.ui.word.sell}
        </PrimaryButton>
      )}
    </>
  );
});

/**
 * The tip needs both flags: without `readonly`, `showBuyBoundTip` has no effect.
 */
interface DetailProps extends ActionsProps {
  /** Hides all buttons. */
  readonly: boolean;
  /** Shows that the gear becomes bound, so the buyer can't sell it. */
  showBuyBoundTip?: boolean;
}

const IdentifiedGearDetailDialog = observer(function IdentifiedGearDetailDialog({
  gear,
  readonly,
  showBuyBoundTip = false,
  dismiss,
}: DetailProps) {
  // Worn state, lock and binding are all read while rendering and not stored, so the footer
  // matches the gear after each change.
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogItemHeader
          name={GearHelper.getName(t, gear.cfgId)}
          quality={gear.quality}
          subtitle={gear.bound ? t.ui.gear.bound : t.ui.gear.unbound}
          subtitleClassName={gear.bound ? 'text-muted-foreground' : 'text-green-500'}
        />
        <ScrollArea>
          <IdentifiedGearSummary gear={gear} hideName />
          {readonly && showBuyBoundTip && <CenteredText>{t.ui.auction.buyBoundTip}</CenteredText>}
        </ScrollArea>
        {!readonly && (
          <DialogFooter>
            <ShareButton variant="icon" target={{ refId: gear.id, type: ShareType.identifiedGear }} />
            <LockToggle gear={gear} />
            {isWorn(gear) ? (
              <WornActions
                unequip={() => IdentifiedGearService.unequip(gear.id)}
                change={() => openGearSelectDialog(gear.slot)}
                dismiss={dismiss}
              />
            ) : (
              <BagActions gear={gear} dismiss={dismiss} />
            )}
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
});

/**
 * With the gear alone, as after a tap on a cell, the dialog has all its buttons. Callers that just
 * show gear pass true as the second argument.
 */
export const openIdentifiedGearDetail = (
  gear: IdentifiedGear,
  readonly = false,
  options: Pick<DetailProps, 'showBuyBoundTip'> = {},
) =>
  openDialog(({ dismiss }) => (
    <IdentifiedGearDetailDialog gear={gear} readonly={readonly} {...options} dismiss={dismiss} />
  ));
