import { SeededRandom } from '@/core/seeded-random';
import type { Mob } from '@/hero/npc-rules';
import { MenuType } from '@/proto-enums';
import type { AttackMenu } from './npc-builder';
import type { NpcCfg } from './npc-cfg';

type Fighters = ReadonlyMap<number, Mob>;

/** Returns the NPCs that help an attacked NPC in the fight. Their random levels are the same on client and server. */
function resolveAttackExtras(
  npcId: number,
  { with: others = [], withN = [] }: AttackMenu,
  fighters: Fighters,
): Mob[] {
  const find = (call: string, cfgId: number) => {
    const fighter = fighters.get(cfgId);
    if (!fighter) throw new Error(`${call}() references unknown or non-attack npc cfgId=${cfgId}`);
    return fighter;
  };
  const single = others.map((cfgId) => ({ ...find('with', cfgId) }));
  const groups = withN.map(({ count, npcId: cfgId, maxLevel }, index) => {
    const fighter = find('withN', cfgId);
    const { level } = fighter;
    if (maxLevel !== undefined && maxLevel < level)
      throw new Error(
        `withN() maxLevel must be >= referenced npc level. cfgId=${cfgId}, level=${level}, maxLevel=${maxLevel}`,
      );
    const seed = npcId * 100 + (others.length + index) * 10;
    return Array.from({ length: count }, (_, k) => ({
      ...fighter,
      level: SeededRandom.nextIntInRange(seed + k, level, (maxLevel ?? level) + 1),
    }));
  });
  return [...single, ...groups.flat()];
}

/** An NPC can have several instances on the map. Returns the first one that can fight. */
const npcGroupLeadHero = (instances: readonly NpcCfg[]) => instances.find(({ heroId }) => heroId !== null);

/**
 * Adds `extras` to attack menus. Extras are NPCs that help the attacked NPC in the fight. `groups` must contain all
 * NPCs, because any of them can help.
 */
export function finalizeNpcCfgs(groups: readonly (readonly NpcCfg[])[]): NpcCfg[][] {
  const fighters = new Map(
    groups.flatMap((npcs) => {
      const lead = npcGroupLeadHero(npcs);
      return lead ? [[lead.id, { heroId: lead.heroId, level: lead.level, star: lead.star }]] : [];
    }),
  );
  return groups.map((npcs) =>
    npcs.map((npc) => ({
      ...npc,
      menus: npc.menus.map((menu) => {
        const { with: others, withN, ...plain }: AttackMenu = menu;
        if (plain.type !== MenuType.attack || !(others?.length || withN?.length)) return menu;
        return { ...plain, extras: resolveAttackExtras(npc.npcId, menu, fighters) };
      }),
    })),
  );
}
