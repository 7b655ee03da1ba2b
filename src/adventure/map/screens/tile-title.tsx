import { useTranslation } from '@/i18n-shared';
import { MapIds } from '../map-ids';

/** Shows the region and the tile, for example "Dawn Isle - Shabby Hut". */
export function TileTitle({ tileId }: { tileId: number }) {
  const { t } = useTranslation();
  return (
    <>
      {MapIds.getMapName(t, MapIds.toRegionCfgId(tileId))} - {MapIds.getTileName(t, tileId)}
    </>
  );
}
