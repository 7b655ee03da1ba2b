import { observer } from 'mobx-react-lite';
import { type MapGridCell, gridColumnOffset } from '../map-grid';
import { isGraphPlaceId, toRegionId } from '../map-ids';
import { useMapView } from './map-view';

const DAWN_ISLE = toRegionId(9);

/** Around the land of a drawn chart, in units. */
const COAST = 4;

/** The land of a place or a way, as a line that is drawn thick. */
function outline({ gid, x, y, width, height }: MapGridCell) {
  const left = gridColumnOffset(x);
  if (!isGraphPlaceId(gid)) return `M${left + width / 2} ${y + 0.5}h0`;
  return `M${left + 0.5} ${y + 0.5}h${width - 1}v${height - 1}h${1 - width}z`;
}

/** From the sea up to the land. */
const CHART_LAYERS = [
  [4.2, '#0b334b'],
  [3.5, '#1d5a68'],
  [2.9, '#a08a60'],
  [2.6, '#3f4b34'],
] as const;

/** Dawn Isle is painted, the other maps are charts with a coast around their places. */
export const MapGround = observer(function MapGround() {
  const { tiles, width, mapId } = useMapView().store;
  if (mapId === DAWN_ISLE) return <i aria-hidden className="map-isle" />;
  const cells = tiles.flat().filter((cell) => !!cell?.gid) as MapGridCell[];
  const land = cells.map(outline).join('');
  const size = [gridColumnOffset(width) + 2 * COAST, tiles.length + 2 * COAST] as const;
  return (
    <svg
      aria-hidden
      className="map-chart"
      viewBox={`${-COAST} ${-COAST} ${size[0]} ${size[1]}`}
      style={{
        width: `calc(var(--map-unit) * ${size[0]})`,
        height: `calc(var(--map-unit) * ${size[1]})`,
        inset: `calc(var(--map-unit) * ${-COAST})`,
      }}
    >
      {CHART_LAYERS.map(([thick, color]) => (
        <path
          key={color}
          d={land}
          fill={color}
          stroke={color}
          strokeWidth={thick}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </svg>
  );
});
