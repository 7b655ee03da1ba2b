import { MINUTE_MS } from '@/core/time-units';
import { NpcType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { type Cond, condAlways, condAnd, condKilledAt, condOr } from '@/rules/conditions';
import { CostCalculator } from '@/rules/cost-calculator';
import { type MenuCfg, attackMenu, buyMenu, interactMenu, pickMenu, travelMenu } from '../map/menu-cfg';
import { type NpcCfg, toNpcId } from './npc-cfg';
import { isNpcRespawn, resolveNpcRespawnCond } from './npc-respawn';

/** NPCs that help another one in a fight. Each gets a random level, from its configured level to `maxLevel`. */
interface ExtraEnemies {
  count: number;
  npcId: number;
  maxLevel?: number;
}
/** The menu entry for attacking an NPC. `finalizeNpcCfgs` replaces the two fields below with `extras`. */
export interface AttackMenu extends MenuCfg {
  /** The configuration ids of other NPCs that help the attacked one in the fight. */
  with?: readonly number[];
  /** Like `with`, but for groups of NPCs with random levels. */
  withN?: readonly ExtraEnemies[];
}

interface FightingHero {
  heroId: number;
  level: number;
  star: number;
}
interface InstanceSettings {
  menus: MenuCfg[];
  fighter?: FightingHero;
  icon?: string;
}
interface Placement extends InstanceSettings {
  count: number;
  tileId: number;
  cond: Cond;
}

function requireValue<T>(value: T | undefined, message: string): T {
  if (!value) throw new Error(message);
  return value;
}

/**
 * Defines an NPC of the map. `at` places it on a tile. Settings before the first `at` apply to all tiles, later ones
 * only to the tile of the `at` before them. For example, `icon('crab').at(1).at(2).travel(3)` shows the icon on tiles 1
 * and 2, but only the NPC on tile 2 offers the trip to tile 3.
 */
export class NpcBuilder {
  private readonly defaults: InstanceSettings = { menus: [] };
  private readonly placements: Placement[] = [];
  private lastAttack?: AttackMenu;
  private respawnMs = MINUTE_MS;
  private respawnCond?: Cond | ((npcId: number) => Cond);

  constructor(private readonly type: NpcType) {}

  private get target(): InstanceSettings {
    return this.placements.at(-1) ?? this.defaults;
  }

  protected place(tileId: number, count: number, conds: readonly Cond[]) {
    const { menus, ...settings } = this.defaults;
    this.placements.push({
      ...settings,
      menus: [...menus],
      count,
      tileId,
      cond: condOr(...conds) ?? condAlways(),
    });
    return this;
  }

  menus(...menus: MenuCfg[]) {
    this.target.menus.push(...menus);
    return this;
  }
  menu(menu: MenuCfg) {
    return this.menus(menu);
  }
  travel(tileId: number, visible?: Cond) {
    return this.menus(travelMenu(tileId, visible));
  }
  interact(interactId: number, visible?: Cond) {
    return this.menus(interactMenu(interactId, visible));
  }
  pick(cmds: readonly Cmd[], visible?: Cond) {
    return this.menus(pickMenu(cmds, visible));
  }
  /** `cost` only says what to pay with, such as gold. The amount is calculated from the value of the goods. */
  buy(products: readonly (readonly [gain: readonly Cmd[], cost: readonly Cmd[]])[], visible?: Cond) {
    const priced = products.map(([gain, cost]) => ({ cost: CostCalculator.calcCosts(cost, gain), gain }));
    return this.menus(buyMenu(priced, visible));
  }

  /**
   * Sets the picture for the NPC's menu and fights. Monsters also show it on the map. `icon` is a name from `NPCS` in
   * `tools/art/kinds/figure.mjs`. Without an icon, the NPC looks like the hero that is passed to `attack`.
   */
  icon(icon: string) {
    this.target.icon = icon;
    return this;
  }
  attack(heroId: number, level: number, star = 1) {
    this.target.fighter = { heroId, level, star };
    this.lastAttack = attackMenu();
    return this.menus(this.lastAttack);
  }
  gain(...cmds: Cmd[]) {
    requireValue(this.lastAttack, 'gain() must follow attack()').cmds = cmds;
    return this;
  }
  when(cond: Cond) {
    const attack = requireValue(this.lastAttack, 'when() must follow attack()');
    if (isNpcRespawn(cond)) throw new Error('attack menu when() does not accept respawn() spec');
    attack.visible = cond;
    return this;
  }
  with(...cfgIds: number[]) {
    const attack = requireValue(this.lastAttack, 'with() must follow attack()');
    if (!cfgIds.length) throw new Error('with() requires at least one npc cfg id');
    attack.with = [...(attack.with ?? []), ...cfgIds];
    return this;
  }
  withN(count: number, npcId: number, maxLevel?: number) {
    const attack = requireValue(this.lastAttack, 'withN() must follow attack()');
    if (count <= 0) throw new Error('withN() count must be positive');
    attack.withN = [...(attack.withN ?? []), { count, npcId, maxLevel }];
    return this;
  }

  /** Sets when a defeated NPC returns. Default: after the time set by `respawn`. */
  visible(cond: Cond | ((npcId: number) => Cond)) {
    if (this.lastAttack) throw new Error('visible() must be called before attack()');
    this.respawnCond = cond;
    return this;
  }
  respawn(milliseconds: number) {
    this.respawnMs = milliseconds;
    return this;
  }

  build(cfgId: number): NpcCfg[] {
    return this.placements
      .flatMap((placement) => Array<Placement>(placement.count).fill(placement))
      .map(({ menus, fighter, icon, tileId, cond }, index) => {
        if (this.type === NpcType.mob && !fighter)
          throw new Error(`Mob npc must have heroId. id=${cfgId}, index=${index}`);
        const npcId = toNpcId(cfgId, index);
        return {
          id: cfgId,
          npcId,
          type: this.type,
          tileId,
          cond: this.presence(cond, cfgId, npcId),
          menus: menus.map((menu, position) => ({ ...menu, id: toNpcId(cfgId, position) })),
          heroId: fighter?.heroId ?? null,
          level: fighter?.level ?? 1,
          star: fighter?.star ?? 1,
          attrs: [],
          icon,
          respawn: this.respawnMs,
        };
      });
  }

  private presence(placement: Cond, cfgId: number, npcId: number) {
    // Each defeated monster returns separately. Other NPCs return on all their tiles at once.
    const subject = this.type === NpcType.mob ? npcId : cfgId;
    const placementCond = resolveNpcRespawnCond(placement, subject);
    if (this.respawnMs <= 0) return placementCond;
    const { respawnCond = condKilledAt(subject, '<=', this.respawnMs) } = this;
    const returnCond = typeof respawnCond === 'function' ? respawnCond(npcId) : respawnCond;
    return condAnd(placementCond, resolveNpcRespawnCond(returnCond, subject));
  }
}

class MobDefinition extends NpcBuilder {
  /** Places `count` monsters on a tile. They are present while any of the conditions is met. */
  atN(tileId: number, count: number, ...conds: Cond[]) {
    return this.place(tileId, count, conds);
  }
}
class NpcDefinition extends NpcBuilder {
  /** Places the NPC on a tile. It's present while any of the conditions is met. */
  at(tileId: number, ...conds: Cond[]) {
    return this.place(tileId, 1, conds);
  }
}

/** Defines monsters. Then `.attack(…).atN(tileId, count)` places them on a tile. */
export const defineMob = (): Pick<MobDefinition, 'attack' | 'icon' | 'respawn' | 'build'> =>
  new MobDefinition(NpcType.mob);
export const defineNpc = () => new NpcDefinition(NpcType.npc);
/** Like `defineNpc`, but for objects. On the same tile, objects are listed after people. */
export const defineObj = () => new NpcDefinition(NpcType.obj);
