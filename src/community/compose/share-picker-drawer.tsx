/*
 * Lets the player pick one of their own assets and turns it into a share attachment. The tabs
 * choose a category, whose assets fill the list. Clicking a row asks the server to create a share,
 * and the answer, combined with facts about the asset, goes to `onPicked` before the drawer
 * closes. If there is no share id or the drawer was closed in the meantime, nothing is passed on.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { VirtualList } from '@/kit/virtual-list';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetIcon } from '@/rules/ui/asset-icon';
import { OWN_SHAREABLES, type OwnShareable } from '@/social/share/own-shareables';
import { shareTypeLabel } from '@/social/share/share-card-facts';
import { shareRefKey } from '@/social/share/share-target';
import { CommunityService } from '../community-service';
import type { ShareAttachment } from './post-draft';

interface ShareRowProps {
  shareable: OwnShareable;
  attached: boolean;
  disabled: boolean;
  onClick: () => unknown;
}

/**
 * A row that is already attached stays visible with a label but can't be clicked, so the player
 * sees why it isn't available.
 */
function ShareRow({ shareable, attached, disabled, onClick }: ShareRowProps) {
  const { t } = useTranslation();
  const view = AssetHelper.getAssetView(t, shareable.asset);
  return (
    <AsyncButton
      variant="ghost"
      data-testid="share-picker-row"
      className="h-14 w-full px-2 [&>.btn-content]:justify-start"
      disabled={disabled || attached}
      onClick={onClick}
    >
      <span className="flex aspect-square w-11 shrink-0 flex-col">
        <AssetIcon view={view} />
      </span>
      <span className="truncate">{view.name}</span>
      {attached && (
        <span className="ms-auto text-xs text-muted-foreground">{t.ui.community.shareAttached}</span>
      )}
    </AsyncButton>
  );
}

interface CommunitySharePickerDrawerProps {
  attachedKeys: ReadonlySet<string>;
  onPicked: (share: ShareAttachment) => void;
  dismiss: Dismiss;
}

const CommunitySharePickerDrawer = observer(function CommunitySharePickerDrawer({
  attachedKeys,
  onPicked,
  dismiss,
}: CommunitySharePickerDrawerProps) {
  const { t } = useTranslation();
  const [category, setCategory] = useState(OWN_SHAREABLES[0]!);
  // Disables the rows of every category while a share is being created, so one opening of the
  // drawer can't have two requests running at once.
  const [picking, setPicking] = useState(false);
  // Read again on each render, so switching the category is enough to change the list.
  const shareables = category.list();

  async function pick({ target, asset }: OwnShareable) {
    setPicking(true);
    const response = await CommunityService.createShare(target);
    setPicking(false);
    // The player can close the drawer during the request. Without the second check, a late answer
    // would still add the share to the draft. After an answer without an id the drawer stays open,
    // and the rows can be clicked again.
    if (!response?.shareId || !dismiss.isOpen()) return;
    const { shareId, expireAt } = response;
    // The quality of the asset itself wins, even if it is 0. The configuration only fills in a
    // missing one.
    const quality = asset.quality ?? AssetHelper.getAssetCfg(asset).quality;
    // `assetKey` is built by the same function as the row keys below, which is how the next
    // opening recognizes this asset as attached. `expireAt` is kept because the draft refuses to
    // publish a share whose time has passed.
    onPicked({
      assetKey: shareRefKey(target),
      snapshot: { shareId, expireAt, quality, cfgId: asset.cfgId, shareType: target.type },
    });
    dismiss(true);
  }

  // The scroll area has the category type as its key, so another category gets a new one instead
  // of inheriting the scroll position.
  return (
    <DrawerModal>
      <DrawerContent fillHeight data-testid="share-picker">
        <DrawerHeader>
          <DrawerTitle>{t.ui.community.sharePicker}</DrawerTitle>
        </DrawerHeader>
        <div className="no-scrollbar flex shrink-0 gap-1.5 overflow-x-auto px-4 pb-3">
          {OWN_SHAREABLES.map((option) => (
            <Button
              key={option.type}
              size="sm"
              variant={option === category ? 'default' : 'outline'}
              aria-pressed={option === category}
              className="shrink-0 grow px-2.5"
              onClick={() => setCategory(option)}
            >
              {shareTypeLabel(t, option.type)}
            </Button>
          ))}
        </div>
        <DrawerScroll key={category.type}>
          {!shareables.length && <EmptyState message={t.ui.community.shareEmpty} />}
          <VirtualList>
            {shareables.map((shareable) => {
              const key = shareRefKey(shareable.target);
              return (
                <ShareRow
                  key={key}
                  shareable={shareable}
                  attached={attachedKeys.has(key)}
                  disabled={picking}
                  onClick={() => pick(shareable)}
                />
              );
            })}
          </VirtualList>
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/**
 * `attachedKeys` isn't updated while the drawer is open. That is enough, because a successful pick
 * closes it.
 */
export const openSharePicker = (
  attachedKeys: ReadonlySet<string>,
  onPicked: (share: ShareAttachment) => void,
) =>
  openDialog(({ dismiss }) => (
    <CommunitySharePickerDrawer attachedKeys={attachedKeys} onPicked={onPicked} dismiss={dismiss} />
  ));
