/*
 * Resolves the NPC ids configured for a tile, drops the NPCs whose condition isn't met at the
 * moment of the call, and sorts the rest by kind.
 */
import { resolve } from '@/core/container';
import { NpcType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import type { NpcCfg } from '../npc/npc-cfg';
import { NpcConfigService } from '../npc/npc-table';
import { MapConfigService } from './map-config-service';

const NPC_KIND_ORDER: Readonly<Record<NpcType, number>> = {
  [NpcType.menu]: 0,
  [NpcType.npc]: 1,
  [NpcType.obj]: 2,
  [NpcType.mob]: 3,
};

/** Returns the NPCs that are on a tile now, in display order. */
export function npcsOnTile(tileId: number): NpcCfg[] {
  const { npcIds } = resolve(MapConfigService).tileCfg(tileId);
  // `sort` works in place, but on the new array from `map` and `filter`, so the configured ids
  // keep their order. NPCs of the same kind stay in that order too.
  return npcIds
    .map((npcId) => resolve(NpcConfigService).cfgById(npcId))
    .filter(({ cond }) => conditionStore.satisfy(cond))
    .sort((a, b) => NPC_KIND_ORDER[a.type] - NPC_KIND_ORDER[b.type]);
}
