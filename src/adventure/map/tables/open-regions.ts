/*
 * Decides which maps are open. Each id from `createKeys` gets a row, and it's open only if `OPEN`
 * contains it, as with region 1009.
 */
import { ConfigTable } from '@/core/config-table';
import { REGION_MAP_IDS, WORLD_REGION_ID } from '../map-ids';

interface MapOpenCfg {
  id: number;
  open: boolean;
}

const OPEN: ReadonlySet<number> = new Set([WORLD_REGION_ID, 1009]);

export class MapOpenConfig extends ConfigTable<number, MapOpenCfg> {
  protected createKeys() {
    return [WORLD_REGION_ID, ...REGION_MAP_IDS];
  }
  protected createConfig(id: number) {
    return { id, open: OPEN.has(id) };
  }

  isOpen(regionId: number) {
    return this.cfg(regionId).open;
  }
}
