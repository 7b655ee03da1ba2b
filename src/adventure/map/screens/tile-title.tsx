import { useTranslation } from '@/i18n-shared';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { MapIds } from '../map-ids';

/** Shows the region and the tile, for example "Dawn Isle - Shabby Hut". */
export function TileTitle({ tileId }: { tileId: number }) {
  const { t } = useTranslation();
  return (
    <>
      <HyphenatedName text={MapIds.getMapName(t, MapIds.toRegionCfgId(tileId))} /> -{' '}
      <HyphenatedName text={MapIds.getTileName(t, tileId)} />
    </>
  );
}
