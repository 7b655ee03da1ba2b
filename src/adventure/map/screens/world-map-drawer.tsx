/*
 * Shows the world map in a drawer and switches it between the overview and the map of one region.
 * The component creates one `WorldMapStore` and passes it, together with the tap handler, to the
 * map through `MapViewProvider`. Tapping a visited region sets the store's `previewId`, which
 * changes the title and adds a footer button that leads back to the overview.
 */
import { Map as MapIcon } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { eventBus } from '@/core/event-bus';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { DrawerContent, DrawerFooter, DrawerHeader, DrawerModal, DrawerTitle } from '@/kit/drawer';
import { openDialogOnce } from '@/kit/open-dialog';
import { WaitForStores } from '@/page/content-placeholder';
import { characterStore } from '@/player/character/character-store';
import type { MapGridCell } from '../map-grid';
import { MapIds } from '../map-ids';
import { regionCodexStore } from '../region-codex-store';
import { WorldMapStore } from '../world-map-store';
import { MapPane } from './map-pane';
import { MapViewProvider } from './map-view';
import { openTileInfoDialog } from './tile-info-dialog';

/**
 * The id of the tapped cell decides what happens: a region id comes from the overview, any other
 * id is a tile of a region's map.
 */
function tapPlace(store: WorldMapStore, { gid }: MapGridCell) {
  // Without this check, a drag that ends on a place could also open it.
  if (store.mapPanDragged) return;
  if (!MapIds.isWorldRegionMapId(gid)) openTileInfoDialog(gid);
  else if (regionCodexStore.isVisited(gid)) void store.enterRegionPreview(gid);
  else void eventBus.emit('notifier', 'info', currentTranslation.t.ui.adventure.worldMap.regionNotVisited);
}

/** The map waits until the visited regions have loaded, because it shows all other regions darker. */
const STORES = [regionCodexStore];

function WorldMap({ store }: { store: WorldMapStore }) {
  // `void` discards the promise of `enter`, because React would take a returned value for a
  // cleanup function.
  useEffect(() => void store.enter(), [store]);
  return <MapPane />;
}

const WorldMapDrawer = observer(function WorldMapDrawer() {
  const { t } = useTranslation();
  // The state initializer keeps one store for as long as the drawer is mounted. A store created on
  // each render would lose the preview and the map's position.
  const [view] = useState(() => {
    const store = new WorldMapStore(characterStore.tileId);
    return { store, tapPlace: (cell: MapGridCell) => tapPlace(store, cell) };
  });
  const { store } = view;
  const { previewId } = store;
  const { label } = t.ui.adventure.worldMap;
  return (
    <DrawerModal>
      <DrawerContent fillHeight>
        <DrawerHeader>
          <DrawerTitle>{previewId === null ? label : MapIds.getMapName(t, previewId)}</DrawerTitle>
        </DrawerHeader>
        <MapViewProvider value={view}>
          <WaitForStores stores={STORES}>
            <WorldMap store={store} />
          </WaitForStores>
        </MapViewProvider>
        {previewId !== null && (
          <DrawerFooter className="pt-3">
            <CircleButton
              size="lg"
              variant="bounce"
              vectorIcon={MapIcon}
              aria-label={label}
              onClick={() => store.returnToOverview()}
            />
          </DrawerFooter>
        )}
      </DrawerContent>
    </DrawerModal>
  );
});

export const openWorldMapDrawer = () => openDialogOnce('world-map', () => <WorldMapDrawer />);
