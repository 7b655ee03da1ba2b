/*
 * Shows the saved tiles as a list of slots, with buttons to delete, pin, travel and save the
 * current tile. The store holds the only copy of the list: a button sends a request through
 * `PinnedTileService`, the response updates `pinnedTileStore`, and the observing `PinnedTiles`
 * renders again. The `dismiss` function comes from `openDialog` and is handed down to the slots,
 * because travelling has to close the drawer.
 */
import { Footprints, Pin, Plus, Trash2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import { eventBus } from '@/core/event-bus';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import { WaitForStores } from '@/page/content-placeholder';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { metClass } from '@/rules/ui/met-class';
import { ensureAdventureUnlocked } from '../../map/adventure-unlocked';
import { MapIds } from '../../map/map-ids';
import { BASE_PINNED_TILE_LIMIT, pinnedTileLimit } from '../pinned-tile-limit';
import { PinnedTileService } from '../pinned-tile-service';
import { pinnedTileStore } from '../pinned-tile-store';

/**
 * Kept outside the component so that `WaitForStores` gets the same array on each render.
 */
const STORES = [pinnedTileStore];

/**
 * Checks for a duplicate on the client first: if the current tile is already in the list, this
 * reports an error and sends no request.
 */
async function record() {
  if (pinnedTileStore.tileIds.includes(characterStore.tileId))
    return eventBus.emit('error', ErrorCode.DAWN_BOX_ALREADY_RECORDED);
  await PinnedTileService.record();
}

/**
 * If the player already stands on the tile, the drawer just closes and no travel request is sent.
 */
async function travel(tileId: number, dismiss: Dismiss) {
  if (tileId === characterStore.tileId || (await ensureAdventureUnlocked())) return dismiss();
  // A failed request leaves the drawer open, so the player can choose again. The player can also
  // close the drawer while the request runs; then the page doesn't change under them.
  if (!(await PinnedTileService.travel(tileId)) || !dismiss.isOpen()) return;
  dismiss();
  await eventBus.emit('navigateTo', ROUTES.TAB_ADVENTURE);
}

const Slot = ({ children, actions }: { children: ReactNode; actions: ReactNode }) => (
  <div className="flex min-h-16 items-center gap-2 py-2">
    <span className="min-w-0 flex-1">{children}</span>
    {actions}
  </div>
);

/**
 * The first tile has no pin button, because pinning moves a tile to the top and it is already
 * there.
 */
function FilledSlot({ tileId, first, dismiss }: { tileId: number; first: boolean; dismiss: Dismiss }) {
  const { t } = useTranslation();
  return (
    <Slot
      actions={
        <>
          <AsyncCircleButton
            size="sm"
            variant="destructive"
            vectorIcon={Trash2}
            aria-label={t.ui.contact.remove}
            onClick={() => PinnedTileService.delete(tileId)}
          />
          {!first && (
            <AsyncCircleButton
              size="sm"
              vectorIcon={Pin}
              aria-label={t.ui.adventure.dawnBox.pin}
              onClick={() => PinnedTileService.pin(tileId)}
            />
          )}
          <AsyncCircleButton
            vectorIcon={Footprints}
            aria-label={t.ui.word.goto}
            onClick={() => travel(tileId, dismiss)}
          />
        </>
      }
    >
      <span className="block text-xs text-muted-foreground">
        {MapIds.getMapName(t, MapIds.toRegionCfgId(tileId))}
      </span>
      <span className="font-medium">{MapIds.getTileName(t, tileId)}</span>
    </Slot>
  );
}

/**
 * Only the slot with `next` can be used, because `record` takes no position. With 2 saved tiles
 * and a limit of 6 there are 4 empty slots, and just the first of them has an enabled button.
 */
function EmptySlot({ next }: { next: boolean }) {
  const { available } = useTranslation().t.ui.adventure.dawnBox;
  return (
    <Slot
      actions={
        <AsyncCircleButton vectorIcon={Plus} aria-label={available} disabled={!next} onClick={record} />
      }
    >
      <span className="text-muted-foreground">{available}</span>
    </Slot>
  );
}

/**
 * Must be an observer: it reads `tileIds` and `vipLevel` while rendering, and a saved, moved or
 * deleted tile only becomes visible through that.
 */
const PinnedTiles = observer(function PinnedTiles({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { tileIds } = pinnedTileStore;
  const limit = pinnedTileLimit(playerStore.vipLevel);
  const { recordSummary, desc } = t.ui.adventure.dawnBox;
  // Filled slots come first and empty ones pad the list up to the limit. If more tiles are saved
  // than the limit allows, the padding is 0 and all saved tiles still show. Keys are tile ids for
  // filled slots and 0, 1, 2 and so on for empty ones, so the two ranges must not overlap. After a
  // save the last empty key disappears, and the usable slot keeps key 0.
  const slots = [
    ...tileIds.map((tileId, index) => (
      <FilledSlot key={tileId} tileId={tileId} first={!index} dismiss={dismiss} />
    )),
    ...Array.from({ length: Math.max(0, limit - tileIds.length) }, (_, index) => (
      <EmptySlot key={index} next={!index} />
    )),
  ];
  // The count is marked as met only while there is room: 5 of 6 is met, 6 of 6 isn't. The summary
  // also gets the limit split into base and bonus; a limit of 8 gives 6 and 2.
  return (
    <>
      <div className="px-4 pb-2 text-center">
        <p className={metClass(tileIds.length < limit)}>
          {recordSummary(tileIds.length, limit, BASE_PINNED_TILE_LIMIT, limit - BASE_PINNED_TILE_LIMIT)}
        </p>
        <p className="text-xs text-muted-foreground">{desc}</p>
      </div>
      <DrawerScroll>
        {slots.map((slot, index) => (
          <Fragment key={slot.key}>
            {index > 0 && <Separator />}
            {slot}
          </Fragment>
        ))}
      </DrawerScroll>
    </>
  );
});

/**
 * The header is outside `WaitForStores`, so the title doesn't depend on whether the list has
 * loaded.
 */
function PinnedTileDrawer({ dismiss }: { dismiss: Dismiss }) {
  const { label } = useTranslation().t.ui.adventure.dawnBox;
  return (
    <DrawerModal>
      <DrawerContent data-testid="dawn-box">
        <DrawerHeader>
          <DrawerTitle>{label}</DrawerTitle>
        </DrawerHeader>
        <WaitForStores stores={STORES}>
          <PinnedTiles dismiss={dismiss} />
        </WaitForStores>
      </DrawerContent>
    </DrawerModal>
  );
}

export const openPinnedTileDrawer = () => openDialog(({ dismiss }) => <PinnedTileDrawer dismiss={dismiss} />);
