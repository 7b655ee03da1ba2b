import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { remPx } from '@/kit/rem';
import { usePageEnter } from '@/page';
import { MapGridView } from './map-grid-view';
import { useMapView } from './map-view';
import { PanLayer } from './pan-layer';
import { RegionPicture } from './region-picture';

/** The default font size in px. The map grows with the font size that the player has chosen. */
const DEFAULT_FONT_PX = 14;

/** Shows the map, and keeps it centered when the space for it changes. */
export const MapPane = observer(function MapPane() {
  const { store } = useMapView();
  const pane = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const element = pane.current!;
    const observer = new ResizeObserver(() => {
      store.updateMapStyle(element.clientHeight, element.clientWidth, remPx() / DEFAULT_FONT_PX);
      void store.focusOnCurrent();
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [store]);
  usePageEnter(() => void store.focusOnCurrent());

  return (
    <div ref={pane} data-testid="map" className="map-pane" data-moving={store.moving || undefined}>
      <RegionPicture regionId={store.mapId} className="map-pane-picture" />
      <PanLayer>
        <MapGridView />
      </PanLayer>
    </div>
  );
});
