/*
 * Records when each NPC was last defeated, for the whole world and not per player, and finds out
 * which NPCs are present. The two depend on each other: `findNpcHere` tests the NPC's condition,
 * which can refer back to the defeats through the `killedAt` test registered here.
 */
import { MapConfigService } from '@/adventure/map/map-config-service';
import { TileNpcPb } from '@/adventure/map/messages';
import { latestKill } from '@/adventure/npc/npc-cfg';
import { NpcConfigService } from '@/adventure/npc/npc-table';
import { resolve } from '@/core/container';
import { CondType } from '@/proto-enums';
import { checkKilledAt } from '@/rules/conditions/check-killed-at';
import { registerCondTest, satisfies } from '../../rules/conditions';
import { type Player, defineWorldData } from '../../world/world';

/** The time of each NPC's last defeat, by `npcId`. */
const defeats = defineWorldData<Record<number, number>>('npcDefeats', () => ({}));

const recordOf = (id: number) => TileNpcPb.create({ id, killedAt: defeats()[id] });

/**
 * Lists any NPC with a recorded defeat, even if it has returned since. The time tells how long ago
 * that was.
 */
export const defeatsOn = (tileId: number) =>
  resolve(MapConfigService)
    .tileCfg(tileId)
    .npcIds.filter((npcId) => defeats()[npcId])
    .map(recordOf);

export function defeat(npcId: number) {
  defeats()[npcId] = Date.now();
  return recordOf(npcId);
}

/** Undefined while the NPC is absent, e.g. after its defeat. */
export function findNpcHere(player: Player, npcId?: number | null) {
  // An unknown id gives undefined, which never equals the player's tile, so `npc.cond` is read
  // only for an NPC that exists.
  const npc = resolve(NpcConfigService).tryCfgById(npcId ?? 0);
  return npc?.tileId === player.profile.tileId && satisfies(player, npc.cond) ? npc : undefined;
}

registerCondTest(CondType.killedAt, (_, cond) => {
  // Object keys are strings, so the ids are turned back into numbers.
  const times = Object.entries(defeats()).map(([npcId, time]) => [Number(npcId), time] as const);
  return checkKilledAt(cond, latestKill(times, cond.cfgId ?? 0), Date.now());
});
registerCondTest(CondType.visibleById, (player, { id }) => !!findNpcHere(player, id));
// Several NPCs can share a `cfgId`. One of them on the player's tile is enough.
registerCondTest(CondType.visible, (player, { cfgId }) =>
  resolve(NpcConfigService)
    .cfgs(cfgId ?? 0)
    .some(({ npcId }) => findNpcHere(player, npcId)),
);
