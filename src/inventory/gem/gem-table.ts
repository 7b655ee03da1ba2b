import { ConfigTable } from '@/core/config-table';
import { type AttrDelta, withSource } from '@/hero/attributes/attr-delta';
import { MALACHITE } from '@/hero/tables/gem-refine';
import { AttrSource, type Quality } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdDiamond, cmdGold, revertCmds } from '@/rules/commands';
import { GEM_OPTIONS, GEM_ROWS } from './gem-rows';

export interface GemCfg {
  /** The gem's level, starting at 1. */
  id: number;
  /** Level within the quality, starting at 1. */
  star: number;
  quality: Quality;
  icon: string;
  power: number;
  /** Cost of the next level. */
  upgradeCost: readonly Cmd[];
  /** Additional cost to keep the gem's attributes in an upgrade. Otherwise, they change at random. */
  lockCost: readonly Cmd[];
  /** Cost of new random attributes. */
  convertCost: readonly Cmd[];
  /** Refund of `upgradeCost` when the hero is used up, for example as material for another hero. */
  revert: readonly Cmd[];
  /** Maps the number of an option (1 to 11) to its attributes. Each gem has one option, chosen at random. */
  attrs: ReadonlyMap<number, readonly AttrDelta[]>;
}

function attrsAt(level: number) {
  const attrs = new Map<number, readonly AttrDelta[]>();
  GEM_OPTIONS.forEach(([deltas, values], index) => {
    const valuesAtLevel = values[level - 1 - (GEM_ROWS.length - values.length)];
    if (valuesAtLevel)
      attrs.set(
        index + 1,
        withSource(
          AttrSource.gem,
          valuesAtLevel.map((value, column) => deltas[column]!(value)),
        ),
      );
  });
  return attrs;
}

/** Every hero has one gem. The key is the gem's level. */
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
