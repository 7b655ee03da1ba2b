import { observer } from 'mobx-react-lite';
import { type MapGridCell, gridColumnOffset } from '../map-grid';
import { WORLD_REGION_ID, isGraphPlaceId, toRegionId } from '../map-ids';
import { useMapView } from './map-view';
import { hasCampaignPicture } from './region-picture';

/** CSS classes of the maps with a painted picture. */
const PAINTED: Readonly<Record<number, string>> = {
  [WORLD_REGION_ID]: 'map-world',
  [toRegionId(9)]: 'map-isle',
};

/** Space for the coast around the land, in map units. */
const COAST = 4;

function cellPath({ gid, x, y, width, height }: MapGridCell) {
  const left = gridColumnOffset(x);
  // `h0` draws a line without a length. Its thick, round stroke looks like a dot.
  if (!isGraphPlaceId(gid)) return `M${left + width / 2} ${y + 0.5}h0`;
  return `M${left + 0.5} ${y + 0.5}h${width - 1}v${height - 1}h${1 - width}z`;
}

/**
 * The same path is drawn with each of these strokes, from the widest (the sea) to the narrowest (the land). Each stroke
 * has a width in map units and a color.
 */
const CHART_LAYERS = [
  [4.2, '#0b334b'],
  [3.5, '#1d5a68'],
  [2.9, '#a08a60'],
  [2.6, '#3f4b34'],
] as const;

/** Width and height in map units. */
const TEXTURE_SIZE = [10, 5] as const;
/** The background repeats four copies of the texture. -1 mirrors a copy, so that neighboring copies match at the edges. */
const TEXTURE_COPIES = [
  [1, 1],
  [-1, 1],
  [1, -1],
  [-1, -1],
] as const;

/**
 * The background of a map: a picture from `PAINTED`, or land with a coast. For some maps, `MapPane` shows a campaign
 * picture instead.
 */
export const MapGround = observer(function MapGround() {
  const { tiles, width, mapId } = useMapView().store;
  const paintedClass = PAINTED[mapId ?? 0];
  if (paintedClass) return <i aria-hidden className={`map-painting ${paintedClass}`} />;
  if (hasCampaignPicture(mapId)) return null;
  const cells = tiles.flat().filter((cell) => !!cell?.gid) as MapGridCell[];
  const land = cells.map(cellPath).join('');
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
      {/* Rounds the corners of the coast: first blurs the shape, then makes its edge sharp again. */}
      <filter
        id="map-coast"
        filterUnits="userSpaceOnUse"
        x={-COAST}
        y={-COAST}
        width={size[0]}
        height={size[1]}
        colorInterpolationFilters="sRGB"
      >
        <feGaussianBlur stdDeviation={0.55} />
        <feColorMatrix values="1 0 0 0 0  0 1 0 0 0  0 0 1 0 0  0 0 0 16 -7" />
      </filter>
      {CHART_LAYERS.map(([strokeWidth, color]) => (
        <path
          key={color}
          d={land}
          filter="url(#map-coast)"
          fill={color}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
      <pattern
        id="map-facets"
        width={2 * TEXTURE_SIZE[0]}
        height={2 * TEXTURE_SIZE[1]}
        patternUnits="userSpaceOnUse"
      >
        {TEXTURE_COPIES.map(([x, y]) => (
          <image
            key={`${x}${y}`}
            href="/assets/ui/bg-btn.png"
            width={TEXTURE_SIZE[0]}
            height={TEXTURE_SIZE[1]}
            preserveAspectRatio="none"
            transform={`translate(${TEXTURE_SIZE[0]} ${TEXTURE_SIZE[1]}) scale(${x} ${y})`}
          />
        ))}
      </pattern>
      <path d={land} fill="url(#map-facets)" stroke="url(#map-facets)" className="map-facets" />
    </svg>
  );
});
