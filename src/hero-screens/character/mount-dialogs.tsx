/*
 * Shows mounts as list entries, in a detail dialog and in a picker. An entry opens the detail
 * dialog by default, but the picker replaces that action with its own. The detail dialog compares
 * its mount with `characterStore.mount` to offer either selecting it, or deselecting and changing
 * it. Both the dialog and the picker change the mount through `MountService`, and the observers
 * then follow the store.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { MountHelper } from '@/inventory/mount/mount-helper';
import { MountService } from '@/inventory/mount/mount-service';
import { type MountRecord, mountStore } from '@/inventory/mount/mount-store';
import { AssetDetailBody } from '@/inventory/ui/asset-detail-dialog';
import { openAssetPicker } from '@/inventory/ui/asset-picker';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { NamedCell } from '@/kit/named-cell';
import { openDialog } from '@/kit/open-dialog';
import { characterStore } from '@/player/character/character-store';
import { AssetType, ShareType } from '@/proto-enums';
import { MountAssetIcon } from '@/rules/ui/asset-icon';
import { DialogItemHeader } from '@/rules/ui/item-detail';
import { ShareButton } from '@/social/share/share-button';

interface MountEntryProps {
  mount: MountRecord;
  hideCount?: boolean;
  onClick?: (mount: MountRecord) => void;
}

export const MountEntry = observer(function MountEntry({
  mount,
  hideCount = false,
  onClick = (tapped) => openMountDialog(tapped),
}: MountEntryProps) {
  const { t } = useTranslation();
  // A count appears only from 2 upwards: a count of 1 shows no number, and a count of 3 shows 3
  // unless `hideCount` is set.
  const { cfg, count } = mount;
  return (
    <NamedCell
      data-testid="mount-cell"
      name={MountHelper.getName(t, cfg.id)}
      quality={cfg.quality}
      onClick={() => onClick(mount)}
    >
      <MountAssetIcon
        cfg={cfg}
        count={hideCount || count < 2 ? undefined : count}
        equipped={mount.id === characterStore.mount}
      />
    </NamedCell>
  );
});

/**
 * The dialog needs just these two fields, so a caller can open it for a mount without knowing a
 * count.
 */
type MountRef = Pick<MountRecord, 'id' | 'cfg'>;

interface MountDialogProps {
  mount: MountRef;
  readonly: boolean;
  dismiss: Dismiss;
}

const MountDialog = observer(function MountDialog({ mount, readonly, dismiss }: MountDialogProps) {
  const { t } = useTranslation();
  const { cfg, id } = mount;
  // Read from the store at each render, so the footer switches its buttons if the selected mount
  // changes while the dialog is open.
  const isSelected = id === characterStore.mount;
  // The request has already started when its promise arrives here. A false result leaves the
  // dialog open, so the player can try again.
  async function close(done: Promise<boolean>) {
    if (await done) dismiss();
  }
  return (
    <Dialog>
      <DialogContent>
        <DialogItemHeader name={MountHelper.getName(t, cfg.id)} quality={cfg.quality} />
        <AssetDetailBody type={AssetType.mount} cfgId={cfg.id} hideName />
        {!readonly && (
          <DialogFooter>
            <ShareButton variant="icon" target={{ type: ShareType.mount, refId: id }} />
            {isSelected ? (
              <>
                <AsyncButton variant="outline" onClick={() => close(MountService.deselect(id))}>
                  {t.ui.mount.deselect}
                </AsyncButton>
                <Button
                  variant="outline"
                  onClick={() => {
                    // This dialog is dismissed before the picker opens. The current mount isn't
                    // deselected here: it stays selected until the player picks another one, so
                    // leaving the picker without a choice changes nothing.
                    dismiss();
                    openMountSelectDialog();
                  }}
                >
                  {t.ui.word.change}
                </Button>
              </>
            ) : (
              <PrimaryButton onClick={() => close(MountService.select(id))}>
                {t.ui.mount.select}
              </PrimaryButton>
            )}
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
});

export const openMountDialog = (mount: MountRef, readonly = false) =>
  openDialog(({ dismiss }) => <MountDialog mount={mount} readonly={readonly} dismiss={dismiss} />);

export const openMountSelectDialog = () =>
  openAssetPicker({
    title: (t) => t.ui.mount.mount,
    empty: (t) => t.ui.bag.empty.mount,
    assets: () => mountStore.mounts,
    keyOf: ({ id }) => id,
    // Passing `pick` replaces the default tap action of the entry. Without it, a tap would open
    // the detail dialog instead of choosing the mount.
    renderAsset: (mount, pick) => <MountEntry mount={mount} hideCount onClick={pick} />,
    // Returns the promise of the service, so the picker receives the result of the request.
    onPick: ({ id }) => MountService.select(id),
  });
