/*
 * Asks the player to confirm an action and shows its price. `openConfirmDialog` opens
 * `ConfirmCostDialog`, which puts the price on the button, the player's resources beside the
 * dialog content, and a `MissingCost` block into it if the assets aren't enough. A click runs
 * `onConfirm`, and a truthy result dismisses the dialog with `true`. Independently of the button,
 * the dialog closes when `shouldClose` is true.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, type AsyncButtonProps } from '@/kit/async-button';
import { CenteredText } from '@/kit/centered-text';
import {
  DIALOG_TEST_IDS,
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
import type { AssetList } from '../assets/asset-list';
import { AssetCostList } from './asset-cost';
import { MissingCost } from './missing-cost';
import { ResourceBar, dedupeAssets } from './resource-bar';

/**
 * The given props come after the test id, so a caller can replace it.
 */
export const ConfirmButton = (props: AsyncButtonProps) => (
  <AsyncButton data-testid={DIALOG_TEST_IDS.confirm} {...props} />
);

/** For each asset that must be paid, shows how much the player has. */
export const costResourceBar = (assets?: AssetList | null) =>
  assets?.cost.length ? <ResourceBar assets={dedupeAssets(assets.cost)} /> : undefined;

interface ConfirmCostDialogProps {
  /** The dialog closes if this returns true. */
  onConfirm: () => unknown;
  /**
   * The question or explanation in the middle. If it's null or undefined, the general confirmation
   * text is shown.
   */
  children?: ReactNode;
  costAssets?: AssetList | null;
  title?: ReactNode;
  /**
   * The label of the button, shown after the price. Defaults to the word for confirming.
   */
  action?: string;
  /**
   * Disables the button in addition to the cost check. Passing false doesn't enable it if the
   * assets aren't enough.
   */
  disabled?: boolean;
  /** True when the action isn't possible anymore. The dialog then closes. */
  shouldClose?: boolean;
  dismiss: Dismiss;
}

export const ConfirmCostDialog = observer(function ConfirmCostDialog({
  onConfirm,
  children,
  costAssets,
  title,
  action,
  disabled = false,
  shouldClose = false,
  dismiss,
}: ConfirmCostDialogProps) {
  const { t } = useTranslation();
  useDismissWhen(shouldClose, dismiss);
  // An empty cost list counts as free: no price is drawn and `enough` doesn't affect the button.
  // When this is true, `costAssets` exists, which is why the code below reads it without a null
  // check.
  const hasCost = !!costAssets?.cost.length;
  return (
    <Dialog>
      <DialogContent overlayEnd={costResourceBar(costAssets)}>
        <DialogHeader>
          <DialogTitle>{title ?? t.ui.word.confirm}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <CenteredText className="w-full">{children ?? t.ui.sys.confirmTip}</CenteredText>
        {hasCost && !costAssets.enough && <MissingCost cost={costAssets.cost} dismiss={dismiss} />}
        <DialogFooter>
          <ConfirmButton
            variant="bounce"
            disabled={disabled || (hasCost && !costAssets.enough)}
            onClick={async () => {
              // `await` accepts plain values and promises alike. A falsy result leaves the dialog
              // open, so a handler that returns nothing never closes it. If the promise rejects,
              // `dismiss` isn't reached either.
              if (await onConfirm()) dismiss(true);
            }}
          >
            {hasCost && <AssetCostList assets={costAssets.cost} />}
            {action ?? t.ui.word.confirm}
          </ConfirmButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/**
 * Here `shouldClose` is a function, while the dialog takes a plain flag. It is called inside the
 * `openDialog` callback, so each run of the callback gets the current answer instead of the one
 * from the time of opening.
 */
interface ConfirmOptions {
  title?: ReactNode;
  text?: ReactNode;
  price?: AssetList | null;
  /** The dialog closes as soon as this returns true, for example because the boss is defeated. */
  shouldClose?: () => boolean;
}

/** Asks the player to confirm an action that costs or deletes something. */
export const openConfirmDialog = (
  onConfirm: () => unknown,
  { title, text, price, shouldClose }: ConfirmOptions = {},
) =>
  openDialog(({ dismiss }) => (
    <ConfirmCostDialog
      onConfirm={onConfirm}
      costAssets={price}
      title={title}
      shouldClose={shouldClose?.()}
      dismiss={dismiss}
    >
      {text}
    </ConfirmCostDialog>
  ));
