import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { grouped } from '@/core/lists';
import { TILE_COUNTS } from '@/i18n-shared/generated-names';
import { type Cmd, cmdMoveTo } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { NpcConfigService } from '../../npc/npc-table';
import { type MenuCfg, travelMenu } from '../menu-cfg';
import { TELEPORTS, TILE_TRAVELS } from './teleports';

interface TileCfg {
  id: number;
  /** Commands that run when a player enters the tile. They can move the player to another tile. */
  cmds?: readonly Cmd[];
  /** Players can only enter the tile while this condition is met. */
  cond?: Cond;
  /** All NPCs that can be on the tile, even if they are absent now. */
  npcIds: readonly number[];
  menus: readonly MenuCfg[];
}

/** Unknown ids return an empty tile. */
export class TileConfigTable extends ConfigTable<number, TileCfg> {
  private npcIds?: ReadonlyMap<number, readonly number[]>;

  protected createKeys() {
    return TILE_COUNTS.flatMap((count, i) =>
      Array.from({ length: count }, (_, n) => (i + 2) * 10_000 + n + 1),
    );
  }
  protected createConfig(id: number): TileCfg {
    this.npcIds ??= grouped(
      resolve(NpcConfigService)
        .allNpcCfgs()
        .map(({ tileId, npcId }) => [tileId, npcId]),
    );
    const target = TELEPORTS[id];
    const travel = TILE_TRAVELS[id];
    return {
      id,
      ...(target && { cmds: [cmdMoveTo(target)] }),
      npcIds: this.npcIds.get(id) ?? [],
      menus: travel ? [travelMenu(travel)] : [],
    };
  }
}
