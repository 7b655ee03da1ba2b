import { useTranslation } from '@/i18n-shared';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { MapIds } from '../map-ids';

/** Shows the region and the tile, for example "Dawn Isle - Shabby Hut". */
export function TileTitle({ tileId }: { tileId: number }) {
  const { t } = useTranslation();
  return (
    // A single element, because titles of dialogs place several elements side by side.
    <span>
      <HyphenatedName text={MapIds.getMapName(t, MapIds.toRegionCfgId(tileId))} /> -{' '}
      <HyphenatedName text={MapIds.getTileName(t, tileId)} />
    </span>
  );
}
