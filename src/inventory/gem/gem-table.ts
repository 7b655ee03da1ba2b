import { ConfigTable } from '@/core/config-table';
import { type AttrDelta, withSource } from '@/hero/attributes/attr-delta';
import { MALACHITE } from '@/hero/tables/gem-refine';
import { AttrSource, type Quality } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdDiamond, cmdGold, revertCmds } from '@/rules/commands';
import { GEM_OPTIONS, GEM_ROWS } from './gem-rows';

export interface GemCfg {
  /** The gem's level. */
  id: number;
  /** Its step within the quality. */
  star: number;
  quality: Quality;
  icon: string;
  power: number;
  /** To the next level. */
  upgradeCost: readonly Cmd[];
  /** For keeping the attributes when it rises. */
  lockCost: readonly Cmd[];
  /** For other attributes. */
  convertCost: readonly Cmd[];
  /** What the upgrade gives back when the hero goes. */
  revert: readonly Cmd[];
  /** By attribute option; those that begin at higher levels are missing. */
  attrs: ReadonlyMap<number, readonly AttrDelta[]>;
}

function attrsAt(level: number) {
  const attrs = new Map<number, readonly AttrDelta[]>();
  GEM_OPTIONS.forEach(([deltas, values], index) => {
    const own = values[level - 1 - (GEM_ROWS.length - values.length)];
    if (own)
      attrs.set(
        index + 1,
        withSource(
          AttrSource.gem,
          own.map((value, place) => deltas[place]!(value)),
        ),
      );
  });
  return attrs;
}

/** Every hero has one gem, known by its level. */
export class GemConfig extends ConfigTable<number, GemCfg> {
  protected createKeys() {
    return GEM_ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): GemCfg {
    const [quality, gold, material, diamonds, power, convertGold, convertMaterial] = GEM_ROWS[id - 1]!;
    const upgradeCost = [cmdGold(-gold), cmdDelItem(MALACHITE, material)];
    return {
      id,
      star: id - GEM_ROWS.findIndex((row) => row[0] === quality),
      quality,
      icon: `gem-${1000 + id}`,
      power,
      upgradeCost,
      lockCost: [cmdDiamond(-diamonds)],
      convertCost: [cmdGold(-convertGold), cmdDelItem(MALACHITE, convertMaterial)],
      revert: revertCmds(upgradeCost),
      attrs: attrsAt(id),
    };
  }
}
